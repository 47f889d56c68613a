// The marks of the companies of the demo world; the others have none.

const logo = (back, mark) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160" width="160" height="160"><rect width="160" height="160" fill="${back}"/>${mark}</svg>`;

export const logos = () =>
  Object.entries({
    kivu: logo(
      '#1B3F5C',
      '<path d="M26 96L62 44L84 74L102 52L134 96Z" fill="#fff"/><path d="M26 112C40 102 54 122 68 112S96 102 110 112S126 120 134 114" stroke="#5FC3E8" stroke-width="9" fill="none" stroke-linecap="round"/>',
    ),
    isoko: logo(
      '#17201B',
      '<path d="M60 50L30 80L60 110M100 50L130 80L100 110" stroke="#DCF29A" stroke-width="13" fill="none" stroke-linecap="round" stroke-linejoin="round"/><circle cx="80" cy="80" r="10" fill="#45B988"/>',
    ),
    umusozi: logo(
      '#F5E9DA',
      '<g transform="rotate(28 80 80)"><ellipse cx="80" cy="80" rx="36" ry="52" fill="#6B3A1E"/><path d="M80 28C62 54 98 104 80 132" stroke="#F5E9DA" stroke-width="8" fill="none"/></g>',
    ),
    ejo: logo(
      '#FFB836',
      '<circle cx="80" cy="94" r="30" fill="#fff"/><path d="M80 30V48M36 48L48 62M124 48L112 62M18 94H36M124 94H142" stroke="#fff" stroke-width="10" stroke-linecap="round"/><rect y="96" width="160" height="64" fill="#C25417"/><path d="M30 116H130M48 134H112" stroke="#FFB836" stroke-width="7" stroke-linecap="round"/>',
    ),
    impano: logo(
      '#E4F5EE',
      '<path d="M80 128C24 92 26 44 56 40C70 38 78 50 80 56C82 50 90 38 104 40C134 44 136 92 80 128Z" fill="#267451"/><path d="M80 62V98M62 80H98" stroke="#fff" stroke-width="11" stroke-linecap="round"/>',
    ),
    inzira: logo(
      '#F67E2B',
      '<path d="M34 124C34 84 126 92 126 44" stroke="#fff" stroke-width="15" fill="none" stroke-linecap="round"/><path d="M34 124C34 84 126 92 126 44" stroke="#F67E2B" stroke-width="3" stroke-dasharray="9 9" fill="none"/><circle cx="34" cy="124" r="13" fill="#3A1C05"/><circle cx="126" cy="42" r="13" fill="#3A1C05"/>',
    ),
    terimbere: logo(
      '#456A63',
      '<g fill="#fff"><rect x="34" y="90" width="20" height="34" rx="5"/><rect x="66" y="70" width="20" height="54" rx="5"/><rect x="98" y="48" width="20" height="76" rx="5"/></g><path d="M30 70L64 46L86 52L126 24" stroke="#DCF29A" stroke-width="8" fill="none" stroke-linecap="round" stroke-linejoin="round"/>',
    ),
  }).map(([name, svg]) => [`logo-${name}`, svg]);
