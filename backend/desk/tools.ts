import type { World } from '../world';
import { html } from './html';

const SWITCHES = {
  smsDown: 'No SMS goes out',
  verifyBoth: 'A sign-up needs the codes of phone and e-mail',
  holdEmailChange: 'A new e-mail address applies after 48 hours',
  cvReaderDown: 'The CV reader is down',
};

/** For those who test what goes wrong. */
export const tools = (world: World) =>
  html`<section id="tools">
    <details>
      <summary>Time, faults and sessions</summary>

      <h3>Clock</h3>
      <p>It is <time datetime="${new Date(world.now()).toISOString()}"></time> in this world.</p>
      <form data-post="/desk/clock">
        ${[
          [5, '5 minutes'],
          [60, '1 hour'],
          [1440, '1 day'],
          [2880, '2 days'],
        ].map(
          ([minutes, label]) =>
            html`<button name="minutes" value="${minutes}" data-number>+ ${label}</button>`,
        )}
      </form>

      <h3>Rare replies</h3>
      <form data-post="/desk/switches" data-on-change>
        ${Object.entries(SWITCHES).map(
          ([name, label]) =>
            html`<label>
              <input
                type="checkbox"
                name="${name}"
                ${world.switches[name as keyof typeof SWITCHES] && 'checked'}
              />
              ${label}
            </label>`,
        )}
      </form>

      <h3>Network</h3>
      ${world.faults.map(
        ({ match, action, times }) =>
          html`<p class="fault">${match}: ${action}${times ? `, ${times} more` : ', until removed'}</p>`,
      )}
      <form data-post="/desk/faults">
        <input name="match" value="*" required aria-label="Call, such as GET jobs/all, or * for all" />
        <select name="action" aria-label="Fault">
          <option value="delay">answers late</option>
          <option value="fail">fails</option>
          <option value="swallow">is done without an answer</option>
          <option value="drop">never arrives</option>
        </select>
        <input type="number" name="ms" placeholder="ms" aria-label="Milliseconds" />
        <input type="number" name="status" placeholder="status" aria-label="Status" />
        <input type="number" name="times" placeholder="times" aria-label="Times" />
        <button>Add fault</button>
      </form>
      <form data-delete="/desk/faults"><button>Remove all faults</button></form>
      <form data-post="/desk/sockets">
        ${[
          ['true', 'Cut all message connections'],
          ['false', 'Allow them again'],
        ].map(([value, label]) => html`<button name="cut" value="${value}" data-flag>${label}</button>`)}
      </form>

      <h3>Sessions</h3>
      <form data-post="/desk/sessions">
        <select name="userId" data-number aria-label="Account">
          ${[...new Set([...world.sessions.values()].map(({ userId }) => userId))].map(
            (id) => html`<option value="${id}">${world.accounts.get(id)?.name}</option>`,
          )}
        </select>
        <button name="action" value="expire">Let the access token run out</button>
        <button name="action" value="revoke">End the sessions</button>
      </form>

      <h3>Start over</h3>
      <form data-post="/desk/reset"><button>Forget everything and seed anew</button></form>
    </details>
  </section>`;
