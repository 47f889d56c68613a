// The same place twice, before and after the work: what workers show, and what clients photograph.

const scene = (body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 360" width="480" height="360">
    <defs><linearGradient id="light" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".28"/><stop offset=".6" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".16"/></linearGradient></defs>
    ${body}<rect width="480" height="360" fill="url(#light)"/></svg>`;

const tiles = (fill, line, bottom) => {
  let lines = '';
  for (let x = 0; x <= 480; x += 48) lines += `M${x} 0V${bottom}`;
  for (let y = 0; y <= bottom; y += 40) lines += `M0 ${y}H480`;
  return `<rect width="480" height="${bottom}" fill="${fill}"/><path d="${lines}" stroke="${line}" stroke-width="2"/>`;
};

const sink = (done) =>
  scene(`
    ${done ? tiles('#E6F0EE', '#CFE0DC', 300) : tiles('#D9D3C2', '#BDB49E', 300)}
    ${done ? '' : '<path d="M288 0L300 26L292 52L310 88" stroke="#8C826A" stroke-width="3" fill="none"/>'}
    <rect y="290" width="480" height="70" fill="${done ? '#B9A88F' : '#8E8270'}"/>
    ${done ? '<rect x="150" y="22" width="180" height="92" rx="12" fill="#F9FCFB" stroke="#9DB7B1" stroke-width="6"/><path d="M176 96L232 36M206 104L268 38" stroke="#DCE9E6" stroke-width="9" stroke-linecap="round"/>' : ''}
    <path d="M220 152C220 122 262 122 262 146V154" stroke="${done ? '#8FA3AD' : '#7A5A3C'}" stroke-width="13" fill="none" stroke-linecap="round"/>
    <rect x="206" y="150" width="30" height="20" rx="5" fill="${done ? '#A9BBC4' : '#8C6A48'}"/>
    <path d="M92 168H388V188C388 224 352 236 320 236H160C128 236 92 224 92 188Z" fill="${done ? '#FFFFFF' : '#E4DCC8'}"/>
    <path d="M92 168H388V182H92Z" fill="${done ? '#DCE7EA' : '#C5BAA0'}"/>
    <path d="M240 236V262C240 280 276 278 276 262V252H330V290" stroke="${done ? '#A9BBC4' : '#96683F'}" stroke-width="16" fill="none" stroke-linejoin="round"/>
    ${
      done
        ? '<path d="M360 118H438M366 118V170H432V118" stroke="#A9BBC4" stroke-width="6" fill="none"/><path d="M370 120H428V180H370Z" fill="#F6A609" opacity=".85"/><path d="M52 168V132M52 140C38 136 34 122 36 112C48 114 54 124 52 140ZM52 134C66 130 70 116 68 106C56 108 50 118 52 134Z" stroke="#3F7A50" stroke-width="4" fill="#5FA66F"/><path d="M38 166H66L62 196H42Z" fill="#C25417"/>'
        : '<g fill="#5FA0C8"><path d="M262 166C256 176 256 184 262 184S268 176 262 166Z"/><path d="M276 272C270 284 270 292 276 292S282 284 276 272Z"/><path d="M242 270C237 280 237 286 242 286S247 280 242 270Z"/><ellipse cx="262" cy="322" rx="118" ry="18" opacity=".8"/><ellipse cx="230" cy="318" rx="46" ry="6" fill="#B5D8EC"/></g><path d="M160 178L172 204L164 222" stroke="#A3977B" stroke-width="3" fill="none"/>'
    }`);

const room = (done) =>
  scene(`
    <rect width="480" height="270" fill="${done ? '#F1C9A1' : '#CFC8B4'}"/>
    ${
      done
        ? '<rect width="168" height="270" fill="#E9B888"/>'
        : '<path d="M0 0H130C150 44 96 66 110 108C60 126 44 92 0 116Z" fill="#A79E86"/><path d="M390 0H480V90C440 96 452 54 414 60C396 44 404 22 390 0Z" fill="#A79E86"/><path d="M60 196C96 184 130 204 118 238C90 262 40 240 60 196Z" fill="#B4AB93"/><path d="M396 168C432 158 456 190 436 226C408 244 380 204 396 168Z" fill="#B4AB93"/><path d="M168 0L176 54L162 96L180 150" stroke="#8B8168" stroke-width="3" fill="none"/>'
    }
    <rect y="264" width="480" height="96" fill="${done ? '#A8713F' : '#8A8172'}"/>
    <path d="M0 300H480M0 332H480M90 264L60 360M210 264L200 360M330 264L350 360M430 264L474 360" stroke="#000" stroke-opacity=".12" stroke-width="2"/>
    <rect y="256" width="480" height="10" fill="${done ? '#FFF6EA' : '#9F967E'}"/>
    <rect x="176" y="42" width="150" height="132" fill="${done ? '#BFE0F5' : '#A9BCC6'}" stroke="${done ? '#FFF9F0' : '#8C836D'}" stroke-width="12"/>
    <path d="M186 168L224 120L254 148L284 108L318 168Z" fill="${done ? '#7DB58A' : '#7E9484'}"/><path d="M251 42V174M176 108H326" stroke="${done ? '#FFF9F0' : '#8C836D'}" stroke-width="7"/>
    ${
      done
        ? '<path d="M150 30H176V190H146ZM326 30H352L356 190H326Z" fill="#456A63"/><path d="M138 28H364" stroke="#5A3D22" stroke-width="7" stroke-linecap="round"/><rect x="60" y="214" width="220" height="68" rx="18" fill="#33514B"/><rect x="46" y="236" width="34" height="66" rx="14" fill="#456A63"/><rect x="262" y="236" width="34" height="66" rx="14" fill="#456A63"/><rect x="78" y="258" width="186" height="34" rx="9" fill="#456A63"/><rect x="98" y="226" width="46" height="40" rx="9" fill="#F6C22B" transform="rotate(-8 120 246)"/><path d="M402 292V220M402 250C372 244 366 214 372 196C394 204 406 224 402 250ZM402 240C434 232 440 200 432 180C410 190 398 214 402 240Z" stroke="#2F6B43" stroke-width="5" fill="#5FA66F"/><path d="M376 284H430L422 332H384Z" fill="#F9F4EA"/>'
        : '<path d="M64 340L102 160M134 340L102 160M76 282H124M86 232H114" stroke="#7B5B38" stroke-width="9" stroke-linecap="round"/><path d="M340 292H400L394 342H346Z" fill="#E4E7E1"/><path d="M340 292C344 268 396 268 400 292" stroke="#6D7670" stroke-width="4" fill="none"/><ellipse cx="370" cy="292" rx="30" ry="7" fill="#F1C9A1"/><path d="M150 348L292 326L300 340L168 358Z" fill="#E9E3D2"/>'
    }`);

const garden = (done) => {
  let grass = '';
  for (let x = -6; x < 490; x += 13) {
    const height = 46 + ((x * 37) % 41);
    grass += `M${x} 360C${x + 2} ${340 - height / 2} ${x - 8} ${322 - height} ${x - 12} ${316 - height}C${x + 2} ${318 - height} ${x + 10} ${336 - height / 2} ${x + 12} 360Z`;
  }
  return scene(`
    <rect width="480" height="240" fill="${done ? '#BFE3F7' : '#C9D8DC'}"/>
    <path d="M0 150C70 96 130 104 190 138C250 88 330 78 480 142V250H0Z" fill="${done ? '#8FC49B' : '#93AD97'}"/>
    <path d="M104 146L238 74L372 146Z" fill="${done ? '#B5512E' : '#8C5A45'}"/><rect x="124" y="144" width="228" height="104" fill="${done ? '#FBF1DD' : '#D9CFB8'}"/>
    <rect x="216" y="174" width="46" height="74" fill="#7A5230"/><circle cx="252" cy="212" r="3.5" fill="#F2D9A0"/>
    <g fill="${done ? '#9CCBE4' : '#8FA6AE'}" stroke="#fff" stroke-width="5"><rect x="150" y="170" width="42" height="38"/><rect x="286" y="170" width="42" height="38"/></g>
    <rect y="240" width="480" height="120" fill="${done ? '#7CBB5C' : '#6E8A47'}"/>
    ${
      done
        ? '<path d="M0 262H480M0 290H480M0 322H480" stroke="#8FCC6C" stroke-width="12"/><path d="M216 248H262L316 360H166Z" fill="#E5D3B0"/><path d="M204 292H282M190 324H298" stroke="#CDB78D" stroke-width="4"/><g fill="#3F7F46"><rect x="0" y="216" width="104" height="42" rx="17"/><rect x="376" y="216" width="104" height="42" rx="17"/></g><g fill="#F67E2B"><circle cx="140" cy="268" r="8"/><circle cx="112" cy="286" r="8"/><circle cx="342" cy="268" r="8"/><circle cx="372" cy="286" r="8"/></g><g fill="#FFE08A"><circle cx="126" cy="276" r="6"/><circle cx="357" cy="276" r="6"/><circle cx="92" cy="302" r="7"/><circle cx="392" cy="302" r="7"/></g>'
        : `<path d="${grass}" fill="#557A35"/><path d="${grass}" fill="#86A24B" transform="translate(7 26)"/><path d="M40 250C10 190 60 160 92 186C130 168 150 226 120 256Z" fill="#4B6B34"/><path d="M372 256C340 204 392 168 418 196C462 176 484 230 456 258Z" fill="#4B6B34"/>`
    }`);
};

const door = (done) =>
  scene(`
    <rect width="480" height="360" fill="${done ? '#E8EFE4' : '#D3CDBB'}"/><rect y="306" width="480" height="54" fill="${done ? '#C9A77C' : '#948A78'}"/>
    ${done ? '' : '<path d="M40 0L52 60L34 112M440 306L426 250L444 206" stroke="#9D937A" stroke-width="3" fill="none"/><path d="M330 40C360 30 384 60 366 90C340 104 314 70 330 40Z" fill="#BDB49C"/>'}
    <rect x="158" y="34" width="168" height="276" fill="${done ? '#6B4322' : '#7F6A52'}"/>
    ${
      done
        ? '<rect x="172" y="48" width="140" height="262" fill="#A56A35"/><path d="M182 50V308M204 50V308M238 50V308M268 50V308M300 50V308" stroke="#8F5826" stroke-width="2" opacity=".7"/><g fill="#B97B42" stroke="#7F4E22" stroke-width="4"><rect x="188" y="66" width="48" height="92"/><rect x="248" y="66" width="48" height="92"/><rect x="188" y="176" width="48" height="112"/><rect x="248" y="176" width="48" height="112"/></g><circle cx="300" cy="184" r="8" fill="#F2C14E"/><rect x="190" y="310" width="104" height="14" rx="4" fill="#33514B"/><path d="M392 306V222M392 254C364 250 356 220 362 204C384 210 396 230 392 254ZM392 240C420 234 428 204 422 188C400 196 388 218 392 240Z" stroke="#2F6B43" stroke-width="5" fill="#5FA66F"/><path d="M368 288H416L408 330H376Z" fill="#C25417"/>'
        : '<rect x="172" y="48" width="140" height="262" fill="#2E2923"/><path d="M176 56L288 70L276 310L170 322Z" fill="#9A7E5C"/><path d="M200 66L194 316M232 64L224 312M258 68L252 312" stroke="#7C6344" stroke-width="4"/><path d="M196 190L226 206L214 246L240 276L198 268Z" fill="#2E2923"/><path d="M180 118L282 104" stroke="#6F5638" stroke-width="16"/><path d="M330 332L430 318L434 330L338 346Z" fill="#9A7E5C"/><path d="M60 338L138 326L140 336L66 350Z" fill="#7F6A52"/>'
    }`);

export const sites = () =>
  Object.entries({ sink, room, garden, door }).flatMap(([name, draw]) => [
    [`${name}-before`, draw(false)],
    [`${name}-after`, draw(true)],
  ]);
