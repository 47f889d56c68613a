// People of the demo world, drawn from a few parts: a row below is a person.

const SKIN = {
  a: ['#8D5A3B', '#74462B', '#A87250'],
  b: ['#744529', '#5C351E', '#8F5B3B'],
  c: ['#5E3822', '#492916', '#784D33'],
  d: ['#4A2B1B', '#371E11', '#63402C'],
};
const INK = '#1A1412';

const FACE = 'M113 122C112 84 134 66 160 66S208 84 207 122C206 160 186 194 160 194S114 160 113 122Z';
const SOFT_FACE = 'M114 122C113 85 135 68 160 68S207 85 206 122C206 156 184 191 160 191S114 156 114 122Z';

const HAIR = {
  bald: () => [
    '',
    `<path d="M128 82C140 70 156 68 166 70" stroke="#fff" stroke-opacity=".16" stroke-width="7" fill="none" stroke-linecap="round"/>`,
  ],
  crop: (hair) => [
    '',
    `<path d="M110 116C106 76 130 56 160 56S214 76 210 116C206 108 205 98 198 92C180 84 140 84 122 92C115 98 114 108 110 116Z" fill="${hair}"/>`,
  ],
  fade: (hair) => [
    '',
    `<path d="M110 118C106 78 128 60 160 60S214 78 210 118L205 96C180 86 140 86 115 96Z" fill="${hair}" opacity=".55"/>
     <path d="M116 92C112 64 134 44 162 44S210 62 204 92C182 82 138 82 116 92Z" fill="${hair}"/>`,
  ],
  afro: (hair) => [
    `<path d="M88 118C78 60 116 26 160 26S242 60 232 118C230 146 214 156 206 152H114C106 156 90 146 88 118Z" fill="${hair}"/>`,
    `<path d="M112 116C112 92 128 82 160 82S208 92 208 116C216 74 190 54 160 54S104 74 112 116Z" fill="${hair}"/>`,
  ],
  short: (hair) => [
    `<path d="M103 128C94 72 124 44 160 44S226 72 217 128C214 142 106 142 103 128Z" fill="${hair}"/>`,
    `<path d="M112 118C110 92 130 84 152 82C176 80 206 88 208 118C218 74 190 50 160 50S102 74 112 118Z" fill="${hair}"/>`,
  ],
  bun: (hair) => [
    `<circle cx="160" cy="40" r="25" fill="${hair}"/><path d="M136 48C146 56 174 56 184 48" stroke="#fff" stroke-opacity=".16" stroke-width="3" fill="none"/>`,
    `<path d="M110 120C104 78 130 56 160 56S216 78 210 120C206 100 192 84 160 82S114 100 110 120Z" fill="${hair}"/>
     <g stroke="#fff" stroke-opacity=".13" stroke-width="2.5" fill="none"><path d="M132 86C136 74 144 64 152 58"/><path d="M160 82V57"/><path d="M188 86C184 74 176 64 168 58"/></g>`,
  ],
  braids: (hair) => [
    `<path d="M98 126C88 70 120 46 160 46S232 70 222 126C226 176 230 214 234 262H86C90 214 94 176 98 126Z" fill="${hair}"/>
     <g stroke="#fff" stroke-opacity=".12" stroke-width="2.5" fill="none"><path d="M104 140C102 190 100 220 98 260"/><path d="M216 140C218 190 220 220 222 260"/><path d="M113 160V260"/><path d="M207 160V260"/></g>`,
    `<path d="M111 126C108 96 132 84 158 80C186 84 212 96 209 126C220 78 192 50 160 50S100 78 111 126Z" fill="${hair}"/>
     <g stroke="#fff" stroke-opacity=".13" stroke-width="2.5" fill="none"><path d="M158 80C150 70 146 62 146 53"/><path d="M158 80C166 70 172 62 176 54"/><path d="M132 89C126 80 124 72 126 64"/><path d="M188 90C194 82 198 74 196 66"/></g>`,
  ],
  wrap: (hair, cloth, trim) => [
    '',
    `<path d="M106 112C92 58 120 24 166 26S232 62 214 112C200 90 180 82 160 82S120 92 106 112Z" fill="${cloth}"/>
     <path d="M106 112C98 88 100 66 110 52C118 74 160 84 214 78C218 90 217 102 214 112C200 90 180 82 160 82S120 92 106 112Z" fill="${trim}"/>
     <path d="M186 40C206 12 236 22 226 44C222 56 202 58 186 52Z" fill="${cloth}"/><path d="M190 48C204 36 216 32 226 38" stroke="${trim}" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  ],
  cap: (hair, cloth, trim) => [
    '',
    `<path d="M110 120C108 106 108 96 112 88H208C212 96 212 106 210 120L204 98H116Z" fill="${hair}"/>
     <path d="M108 92C106 56 130 40 160 40S214 56 212 92C180 82 140 82 108 92Z" fill="${cloth}"/>
     <path d="M106 90C138 76 196 76 226 96C230 102 222 104 214 102C182 90 142 88 112 98C104 100 102 94 106 90Z" fill="${trim}"/>`,
  ],
  helmet: (hair, cloth, trim) => [
    '',
    `<path d="M112 118L110 92H210L208 118L202 98H118Z" fill="${hair}"/>
     <path d="M104 88C102 50 128 32 160 32S218 50 216 88Z" fill="${cloth}"/>
     <path d="M148 33H172V80H148Z" fill="#fff" opacity=".28"/>
     <path d="M94 92C94 84 100 82 108 82H212C220 82 226 84 226 92C226 98 220 98 212 97C180 92 140 92 108 97C100 98 94 98 94 92Z" fill="${trim}"/>`,
  ],
};

const BEARD = {
  none: () => '',
  stubble: (hair) =>
    `<path d="M115 138C118 176 138 194 160 194S202 176 205 138C200 152 186 156 160 154S120 152 115 138Z" fill="${hair}" opacity=".28"/>`,
  full: (hair) =>
    `<path d="M113 128C114 176 136 202 160 202S206 176 207 128C203 148 192 150 178 149C168 145 152 145 142 149C128 150 117 148 113 128Z" fill="${hair}"/>`,
  goatee: (hair) =>
    `<path d="M140 156C146 148 174 148 180 156C182 180 174 198 160 198S138 180 140 156Z" fill="${hair}" opacity=".9"/>`,
};

const shoulders = 'M36 350V330C38 272 66 250 112 240C124 270 196 270 208 240C254 250 282 272 284 330V350Z';
const WEAR = {
  tee: (cloth, trim) =>
    `<path d="${shoulders}" fill="${cloth}"/><path d="M112 240C122 272 198 272 208 240" stroke="${trim}" stroke-width="9" fill="none"/>`,
  polo: (cloth, trim) =>
    `<path d="${shoulders}" fill="${cloth}"/><path d="M112 238L128 232L160 270L146 292L108 250Z" fill="${trim}"/><path d="M208 238L192 232L160 270L174 292L212 250Z" fill="${trim}"/><path d="M160 272V330" stroke="#000" stroke-opacity=".18" stroke-width="3"/>`,
  overalls: (cloth, trim) =>
    `<path d="${shoulders}" fill="${trim}"/><path d="M112 240C122 268 198 268 208 240" stroke="#000" stroke-opacity=".14" stroke-width="5" fill="none"/>
     <path d="M88 246L106 242L118 296H202L214 242L232 246L222 350H98Z" fill="${cloth}"/><circle cx="116" cy="298" r="6" fill="#F2D9A0"/><circle cx="204" cy="298" r="6" fill="#F2D9A0"/>`,
  vest: (cloth, trim) =>
    `<path d="${shoulders}" fill="${trim}"/><path d="M74 254L112 240L150 330H62Z" fill="${cloth}"/><path d="M246 254L208 240L170 330H258Z" fill="${cloth}"/>
     <path d="M78 300L142 306" stroke="#F4F6EE" stroke-width="10"/><path d="M242 300L178 306" stroke="#F4F6EE" stroke-width="10"/>`,
  blazer: (cloth, trim) =>
    `<path d="${shoulders}" fill="${cloth}"/><path d="M114 238L160 330L206 238L194 230C184 262 136 262 126 230Z" fill="${trim}"/>
     <path d="M112 238L102 262L122 272L118 286L156 330H160Z" fill="#000" opacity=".16"/><path d="M208 238L218 262L198 272L202 286L164 330H160Z" fill="#000" opacity=".16"/>`,
  blouse: (cloth, trim) =>
    `<path d="${shoulders}" fill="${cloth}"/><path d="M112 240L160 300L208 240L196 232H124Z" fill="var(--skin)"/><path d="M110 240L160 302L210 240" stroke="${trim}" stroke-width="8" fill="none" stroke-linejoin="round"/>`,
  kitenge: (cloth, trim) =>
    `<path d="${shoulders}" fill="${cloth}"/><g fill="${trim}"><circle cx="78" cy="290" r="12"/><circle cx="116" cy="314" r="12"/><circle cx="122" cy="272" r="10"/><circle cx="204" cy="314" r="12"/><circle cx="198" cy="272" r="10"/><circle cx="242" cy="290" r="12"/><circle cx="160" cy="296" r="11"/></g>
     <path d="M112 240C124 274 196 274 208 240" stroke="${trim}" stroke-width="8" fill="none"/>`,
};

const MOUTH = {
  smile:
    '<path d="M142 162C150 172 170 172 178 162" stroke="#2B0F0C" stroke-width="4.5" fill="none" stroke-linecap="round"/>',
  grin: '<path d="M138 159C150 163 170 163 182 159C180 174 172 180 160 180S140 174 138 159Z" fill="#5B211B"/><path d="M141 161C152 165 168 165 179 161C178 168 172 170 160 170S142 168 141 161Z" fill="#fff"/>',
  lips: '<path d="M141 163C148 157 155 157 160 160C165 157 172 157 179 163C172 174 148 174 141 163Z" fill="#8E3B37"/><path d="M142 163C152 165 168 165 178 163" stroke="#4F1C1A" stroke-width="2.2" fill="none"/>',
};

function eyes(soft) {
  const one = (x) =>
    `<ellipse cx="${x}" cy="127" rx="8.5" ry="5.8" fill="#fff"/><circle cx="${x}" cy="127" r="5.2" fill="${INK}"/><circle cx="${x + 1.8}" cy="125" r="1.6" fill="#fff"/>
     <path d="M${x - 10} 126C${x - 5} 119 ${x + 5} 119 ${x + 10} 126" stroke="${INK}" stroke-width="${soft ? 3.6 : 2.4}" fill="none" stroke-linecap="round"/>`;
  const brow = (x, tilt) =>
    `<path d="M${x - 12} ${111 + tilt}C${x - 5} 105 ${x + 5} 105 ${x + 12} ${111 - tilt}" stroke="${INK}" stroke-width="${soft ? 3.2 : 5}" fill="none" stroke-linecap="round"/>`;
  return one(139) + one(181) + brow(138, 1) + brow(182, -1);
}

function portrait({
  skin,
  hair = 'crop',
  grey,
  beard = 'none',
  wear,
  mouth = 'smile',
  back,
  cloth,
  trim,
  hat,
  hatTrim,
  glasses,
  earrings,
}) {
  const [base, shade, light] = SKIN[skin];
  const soft = Boolean(earrings);
  const hairColour = grey ? '#8A8580' : INK;
  const [behind, front] = HAIR[hair](hairColour, hat, hatTrim);
  const face = soft ? SOFT_FACE : FACE;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 320" width="256" height="256" style="--skin:${base}">
    <defs>
      <linearGradient id="back" x2="0" y2="1"><stop stop-color="${back[0]}"/><stop offset="1" stop-color="${back[1]}"/></linearGradient>
      <linearGradient id="skin" x1="0" y1="0" x2="1" y2=".4"><stop stop-color="${light}"/><stop offset=".45" stop-color="${base}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
      <clipPath id="face"><path d="${face}"/></clipPath>
    </defs>
    <rect width="320" height="320" fill="url(#back)"/>
    <circle cx="232" cy="92" r="120" fill="#fff" opacity=".16"/>
    <g transform="translate(-32 -2) scale(1.2)">
      ${behind}
      <path d="M134 176H186V212L206 232C190 262 130 262 114 232L134 212Z" fill="${base}"/>
      <path d="M134 184C148 204 172 204 186 184V204C172 216 148 216 134 204Z" fill="${shade}"/>
      <g transform="translate(0 -22)">${WEAR[wear](cloth, trim)}</g>
      <ellipse cx="112" cy="134" rx="9" ry="14" fill="${base}"/><ellipse cx="208" cy="134" rx="9" ry="14" fill="${shade}"/>
      <path d="${face}" fill="url(#skin)"/>
      ${BEARD[beard](hairColour)}
      ${front}
      ${eyes(soft)}
      <path d="M153 148C157 152 163 152 167 148" stroke="${shade}" stroke-width="4.5" fill="none" stroke-linecap="round"/>
      <path d="M161 126C164 134 166 140 167 145" stroke="${shade}" stroke-opacity=".5" stroke-width="3" fill="none" stroke-linecap="round"/>
      ${MOUTH[mouth]}
      ${glasses ? `<g fill="#fff" fill-opacity=".1" stroke="#2A2422" stroke-width="3.6"><rect x="121" y="114" width="34" height="27" rx="11"/><rect x="165" y="114" width="34" height="27" rx="11"/><path d="M155 124H165M121 122L111 120M199 122L209 120" fill="none"/></g>` : ''}
      ${earrings ? `<circle cx="110" cy="152" r="4.5" fill="${earrings}"/><circle cx="210" cy="152" r="4.5" fill="${earrings}"/>` : ''}
    </g>
  </svg>`;
}

const LEAF = ['#DCE9C8', '#B9D0A8'];
const SKY = ['#D6E5F6', '#A9C6E6'];
const SAND = ['#F7E3C8', '#E8C39A'];
const MINT = ['#CDEBDC', '#9CCFB8'];
const ROSE = ['#F8D9CF', '#E9B3A4'];
const STONE = ['#E4E7E1', '#C3CAC1'];
const GOLD = '#E8B84A';

const PEOPLE = {
  alice: {
    skin: 'b',
    hair: 'short',
    wear: 'blouse',
    mouth: 'grin',
    back: SAND,
    cloth: '#456A63',
    trim: '#DCF29A',
    earrings: GOLD,
  },
  jean: {
    skin: 'c',
    hair: 'fade',
    beard: 'stubble',
    wear: 'overalls',
    mouth: 'grin',
    back: SKY,
    cloth: '#2F5D8A',
    trim: '#E9EDF0',
  },
  claudine: {
    skin: 'b',
    hair: 'bun',
    wear: 'blazer',
    mouth: 'smile',
    back: STONE,
    cloth: '#33514B',
    trim: '#FBFBF7',
    glasses: true,
    earrings: '#F4F4F0',
  },
  diane: {
    skin: 'c',
    hair: 'braids',
    wear: 'polo',
    mouth: 'grin',
    back: MINT,
    cloth: '#F2F5F0',
    trim: '#45B988',
    earrings: GOLD,
  },
  olivier: {
    skin: 'd',
    hair: 'crop',
    beard: 'goatee',
    wear: 'blazer',
    mouth: 'smile',
    back: SAND,
    cloth: '#24344A',
    trim: '#EDF3FA',
  },
  grace: {
    skin: 'a',
    hair: 'wrap',
    hat: '#F67E2B',
    hatTrim: '#FFD7B8',
    wear: 'overalls',
    mouth: 'grin',
    back: LEAF,
    cloth: '#F2F0E6',
    trim: '#8FB3E0',
    earrings: '#FFFFFF',
  },
  yves: {
    skin: 'c',
    hair: 'crop',
    beard: 'full',
    wear: 'tee',
    mouth: 'smile',
    back: SKY,
    cloth: '#17201B',
    trim: '#456A63',
    glasses: true,
  },
  eric: {
    skin: 'b',
    hair: 'cap',
    hat: '#8A5A2B',
    hatTrim: '#6B4420',
    wear: 'overalls',
    mouth: 'smile',
    back: LEAF,
    cloth: '#7A5230',
    trim: '#F3E4CC',
  },
  fabrice: {
    skin: 'd',
    hair: 'helmet',
    hat: '#F6C22B',
    hatTrim: '#DDA50F',
    wear: 'vest',
    mouth: 'smile',
    back: STONE,
    cloth: '#F67E2B',
    trim: '#24344A',
  },
  esther: {
    skin: 'c',
    hair: 'wrap',
    hat: '#7B4B94',
    hatTrim: '#F2C14E',
    wear: 'tee',
    mouth: 'grin',
    back: ROSE,
    cloth: '#F1F8DC',
    trim: '#B7CF74',
    earrings: GOLD,
  },
  m1: { skin: 'c', hair: 'crop', wear: 'polo', mouth: 'grin', back: MINT, cloth: '#B93434', trim: '#8E2626' },
  m2: {
    skin: 'b',
    hair: 'bald',
    beard: 'full',
    grey: true,
    wear: 'polo',
    mouth: 'smile',
    back: SAND,
    cloth: '#3F5238',
    trim: '#5C6B52',
  },
  m3: {
    skin: 'd',
    hair: 'helmet',
    hat: '#F4F4F0',
    hatTrim: '#D5D9D2',
    wear: 'vest',
    mouth: 'grin',
    back: SKY,
    cloth: '#B7D433',
    trim: '#33514B',
  },
  m4: { skin: 'b', hair: 'fade', wear: 'tee', mouth: 'smile', back: ROSE, cloth: '#F4F4F0', trim: '#D5D9D2' },
  m5: {
    skin: 'c',
    hair: 'crop',
    grey: true,
    beard: 'stubble',
    wear: 'blazer',
    mouth: 'smile',
    back: LEAF,
    cloth: '#5A4636',
    trim: '#F7F1E6',
  },
  m6: {
    skin: 'd',
    hair: 'cap',
    hat: '#267451',
    hatTrim: '#1B573C',
    wear: 'tee',
    mouth: 'grin',
    back: SAND,
    cloth: '#45B988',
    trim: '#267451',
  },
  m7: {
    skin: 'a',
    hair: 'afro',
    beard: 'stubble',
    wear: 'tee',
    mouth: 'grin',
    back: SKY,
    cloth: '#F6A609',
    trim: '#C98405',
  },
  m8: {
    skin: 'c',
    hair: 'bald',
    beard: 'goatee',
    wear: 'blazer',
    mouth: 'grin',
    back: STONE,
    cloth: '#1B2F48',
    trim: '#E4EEF7',
  },
  m9: {
    skin: 'b',
    hair: 'crop',
    wear: 'kitenge',
    mouth: 'smile',
    back: MINT,
    cloth: '#1F5F7A',
    trim: '#F2C14E',
  },
  w1: {
    skin: 'b',
    hair: 'braids',
    wear: 'blouse',
    mouth: 'grin',
    back: SKY,
    cloth: '#C25417',
    trim: '#FFD7B8',
    earrings: GOLD,
  },
  w2: {
    skin: 'd',
    hair: 'short',
    wear: 'polo',
    mouth: 'smile',
    back: SAND,
    cloth: '#8FB3E0',
    trim: '#EDF3FA',
    earrings: '#FFFFFF',
  },
  w3: {
    skin: 'c',
    hair: 'wrap',
    hat: '#176A9F',
    hatTrim: '#F6C22B',
    wear: 'kitenge',
    mouth: 'smile',
    back: LEAF,
    cloth: '#F6C22B',
    trim: '#176A9F',
    earrings: GOLD,
  },
  w4: {
    skin: 'a',
    hair: 'afro',
    wear: 'blazer',
    mouth: 'grin',
    back: ROSE,
    cloth: '#5B3A63',
    trim: '#FBFBF7',
    earrings: GOLD,
  },
  w5: {
    skin: 'c',
    hair: 'bun',
    wear: 'tee',
    mouth: 'grin',
    back: MINT,
    cloth: '#FF8F7D',
    trim: '#E56F5C',
    earrings: '#FFFFFF',
  },
  w6: {
    skin: 'b',
    hair: 'short',
    grey: true,
    wear: 'kitenge',
    mouth: 'smile',
    back: STONE,
    cloth: '#7A2E3B',
    trim: '#F2C9A0',
    glasses: true,
    earrings: GOLD,
  },
  w7: {
    skin: 'd',
    hair: 'braids',
    wear: 'blazer',
    mouth: 'smile',
    back: LEAF,
    cloth: '#17201B',
    trim: '#DCF29A',
    earrings: GOLD,
  },
  w8: {
    skin: 'b',
    hair: 'wrap',
    hat: '#C23B3B',
    hatTrim: '#F8D9CF',
    wear: 'overalls',
    mouth: 'smile',
    back: SAND,
    cloth: '#4B6F8F',
    trim: '#FBFBF7',
    earrings: GOLD,
  },
  m10: {
    skin: 'c',
    hair: 'helmet',
    hat: '#2F5D8A',
    hatTrim: '#234768',
    beard: 'stubble',
    wear: 'tee',
    mouth: 'grin',
    back: ROSE,
    cloth: '#5C6B52',
    trim: '#3F5238',
  },
  p1: {
    skin: 'b',
    hair: 'crop',
    wear: 'blazer',
    mouth: 'grin',
    back: MINT,
    cloth: '#33514B',
    trim: '#F1F8DC',
  },
  p2: {
    skin: 'd',
    hair: 'bun',
    wear: 'blouse',
    mouth: 'grin',
    back: SAND,
    cloth: '#176A9F',
    trim: '#EDF3FA',
    earrings: GOLD,
  },
  p3: {
    skin: 'c',
    hair: 'fade',
    wear: 'polo',
    mouth: 'smile',
    back: LEAF,
    cloth: '#E4EEF7',
    trim: '#8FB3E0',
    glasses: true,
  },
  p4: {
    skin: 'b',
    hair: 'short',
    wear: 'blazer',
    mouth: 'smile',
    back: SKY,
    cloth: '#7A2E3B',
    trim: '#FBFBF7',
    earrings: '#FFFFFF',
  },
  p5: {
    skin: 'a',
    hair: 'braids',
    wear: 'tee',
    mouth: 'smile',
    back: STONE,
    cloth: '#456A63',
    trim: '#33514B',
    glasses: true,
    earrings: GOLD,
  },
  p6: {
    skin: 'c',
    hair: 'crop',
    beard: 'goatee',
    wear: 'polo',
    mouth: 'grin',
    back: ROSE,
    cloth: '#1B3F5C',
    trim: '#5FC3E8',
  },
  p7: {
    skin: 'd',
    hair: 'afro',
    wear: 'blouse',
    mouth: 'grin',
    back: MINT,
    cloth: '#F6C22B',
    trim: '#C25417',
    earrings: '#FFFFFF',
  },
};

export const portraits = () => Object.entries(PEOPLE).map(([name, parts]) => [name, portrait(parts)]);
