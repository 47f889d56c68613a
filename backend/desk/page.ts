import { nameOf } from '../domains/people';
import { people, phoneOf } from '../seed/accounts';
import type { SentMessage } from '../tables/desk';
import type { World } from '../world';
import { decisions } from './decisions';
import { html } from './html';
import { tools } from './tools';

/** The whole page. Its script fetches it again and again, and puts in the sections that have changed. */
export const deskPage = (world: World) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Norvelith desk</title>
        <link rel="stylesheet" href="/desk/desk.css" />
        <script src="/desk/browser.js" defer></script>
      </head>
      <body>
        <header>
          <h1>Norvelith desk</h1>
          <p>No SMS or e-mail leaves this machine. What the app would send arrives here.</p>
        </header>
        <p id="notice" role="status"></p>
        <main>
          <section id="sent">${sent(world)}</section>
          <section id="people">${accounts(world)}</section>
          ${decisions(world)} ${tools(world)}
        </main>
      </body>
    </html>`.text;

const time = (at: string) => html`<time datetime="${at}">${at.slice(11, 16)} UTC</time>`;

function sent(world: World) {
  const latest = world.sent.slice(-12).toReversed();
  return html`<h2>Codes and messages</h2>
    ${
      latest.length === 0 &&
      html`<p class="empty">Nothing yet. Sign in to the app with one of the numbers on this page.</p>`
    }
    <ol>
      ${latest.map((message) => sentItem(world, message))}
    </ol>`;
}

function sentItem(world: World, { at, channel, to, text, code }: SentMessage) {
  const owner = [...world.accounts.values()].find(({ phone, email }) => phone === to || email === to);
  return html`<li>
    ${code && html`<button type="button" class="code" data-copy="${code}" aria-label="Copy ${code}">${code}</button>`}
    <p>
      <b>${owner?.name ?? 'Nobody'}</b> ${time(at)}<br />
      <small>${channel === 'SMS' ? 'SMS' : 'E-mail'} to ${to}</small>
    </p>
    ${!code && html`<p class="text">${text}</p>`}
  </li>`;
}

function accounts(world: World) {
  return html`<h2>Sign in as</h2>
    <p>There are no passwords: enter the number in the app, and its code appears here.</p>
    <ul>
      ${Object.entries(people).map(([number, { shows }]) => {
        const phone = phoneOf(Number(number));
        const email = world.accounts.get(Number(number))?.email;
        return html`<li>
          <b>${nameOf(world, Number(number))}</b>
          <button type="button" data-copy="${phone.slice(4)}">
            ${phone.replace(/(\d{3})(?=\d)/g, '$1 ')}
          </button>
          ${email && html`<button type="button" data-copy="${email}">${email}</button>`}
          <p>${shows}</p>
        </li>`;
      })}
    </ul>`;
}
