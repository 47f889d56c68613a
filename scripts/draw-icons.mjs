// npx tsx scripts/draw-icons.mjs: draws the app's icons from the logo's symbol. Run it when the logo changes.
import { chromium } from '@playwright/test';

import { brandArtwork } from '../src/components/brand-artwork.ts';
import { browserOrInstall } from './browser.mjs';

const { nodes } = brandArtwork.mark;
const [, ...figure] = nodes; // without its tile: a launcher cuts the background to its own shape

const browser = await chromium.launch({ executablePath: browserOrInstall(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
await draw('icon', '0 0 128 128', nodes);
// Only the middle two thirds are sure to be seen.
await draw('icon-foreground', '-30 -30 190 190', figure);
await browser.close();

async function draw(name, viewBox, drawn) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024" viewBox="${viewBox}">`;
  await page.setContent(`<style>body { margin: 0 }</style>${svg}${drawn.map(markup).join('')}</svg>`);
  await page.screenshot({ path: `src/assets/${name}.png`, omitBackground: true });
}

function markup({ tag, props, children = [] }) {
  const kebab = (name) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
  const attributes = Object.entries(props).map(([name, value]) => ` ${kebab(name)}="${value}"`);
  return `<${tag.toLowerCase()}${attributes.join('')}>${children.map(markup).join('')}</${tag.toLowerCase()}>`;
}
