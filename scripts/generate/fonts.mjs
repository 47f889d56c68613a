// Cuts the browser's two variable fonts to the letters of the three languages. Run it again when a font or
// the letters change; its output is kept in public/fonts/.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const catalogs = 'src/i18n/catalogs/';
const texts = readdirSync(catalogs, { recursive: true })
  .filter((file) => file.endsWith('.json'))
  .map((file) => readFileSync(catalogs + file, 'utf8'));
// Names and messages hold what no catalog does: all of ASCII and the accented letters of Western Europe.
const latin = Array.from({ length: 0x17f - 0x20 }, (_, index) => String.fromCharCode(0x20 + index));
const letters = [...new Set([...latin, ...texts.join('')])].join('');

mkdirSync('public/fonts', { recursive: true });
for (const [name, file] of [
  ['display', '@fontsource-variable/outfit/files/outfit-latin-wght-normal.woff2'],
  ['body', '@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2'],
]) {
  const cut = await subsetFont(readFileSync(`node_modules/${file}`), letters, { targetFormat: 'woff2' });
  writeFileSync(`public/fonts/${name}.woff2`, cut);
  console.log(`${name}.woff2: ${(cut.length / 1000).toFixed(1)} kB`);
}
