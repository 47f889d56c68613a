/** An identity card that nobody holds, for the desk's checks. */
export const identity = () => [
  [
    'identity',
    `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="404" viewBox="0 0 640 404">
      <rect width="640" height="404" rx="24" fill="#dfeee6"/>
      <rect width="640" height="76" rx="24" fill="#1f5c4d"/><rect y="40" width="640" height="36" fill="#1f5c4d"/>
      <text x="32" y="50" font-family="Liberation Sans, sans-serif" font-size="26" font-weight="700" fill="#fff">SAMPLE IDENTITY CARD</text>
      <rect x="32" y="108" width="168" height="208" rx="12" fill="#b9d6c8"/>
      <circle cx="116" cy="186" r="40" fill="#6f9c8a"/><path d="M48 316c0-48 30-76 68-76s68 28 68 76z" fill="#6f9c8a"/>
      ${[0, 1, 2, 3]
        .map(
          (row) => `<rect x="232" y="${116 + row * 52}" width="96" height="10" rx="5" fill="#8fb3a4"/>
      <rect x="232" y="${134 + row * 52}" width="${[330, 210, 270, 180][row]}" height="16" rx="8" fill="#3d6b5c"/>`,
        )
        .join('')}
      <text x="32" y="366" font-family="Liberation Mono, monospace" font-size="22" letter-spacing="2" fill="#3d6b5c">0 0000 0 0000000 0 00</text>
    </svg>`,
  ],
];
