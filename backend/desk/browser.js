// Every form sends its fields as JSON; the page looks for news every second.
const notice = document.getElementById('notice');

function valueOf(field) {
  if (field.type === 'checkbox') return field.checked;
  if (field.value === '') return undefined;
  if (field.type === 'number' || 'number' in field.dataset) return Number(field.value);
  if ('flag' in field.dataset) return field.value === 'true';
  return field.type === 'datetime-local' ? new Date(field.value).toISOString() : field.value;
}

async function send(form, button) {
  const fields = [...form.elements].filter((field) => field.name && field.tagName !== 'BUTTON');
  if (button?.name) fields.push(button);
  const response = await fetch(form.dataset.post ?? form.dataset.delete, {
    method: form.dataset.post ? 'POST' : 'DELETE',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(Object.fromEntries(fields.map((field) => [field.name, valueOf(field)]))),
  });
  if (!response.ok) return say((await response.json()).message);
  say('Done.');
  form.reset();
  document.activeElement?.blur();
  await renew();
}

let quiet;
function say(text) {
  notice.textContent = text;
  clearTimeout(quiet);
  quiet = setTimeout(() => (notice.textContent = ''), 4000);
}

document.addEventListener('submit', (event) => {
  event.preventDefault();
  send(event.target, event.submitter).catch(() => say('The backend does not answer.'));
});

document.addEventListener('change', (event) => {
  const form = event.target.form;
  if (form && 'onChange' in form.dataset) form.requestSubmit();
});

document.addEventListener('click', async (event) => {
  const text = event.target.closest('[data-copy]')?.dataset.copy;
  if (!text) return;
  await navigator.clipboard.writeText(text);
  say(`Copied ${text}`);
});

/** Puts in the sections that have changed, but not the one in which somebody is typing. */
async function renew() {
  const text = await (await fetch('/desk')).text();
  const page = new DOMParser().parseFromString(text, 'text/html');
  for (const section of page.querySelectorAll('section')) {
    const shown = document.getElementById(section.id);
    const isBusy =
      shown.contains(document.activeElement) || [...shown.querySelectorAll('input')].some(isTouched);
    if (isBusy || before.get(section.id) === section.innerHTML) continue;
    before.set(section.id, section.innerHTML);
    const isOpen = shown.querySelector('details')?.open;
    shown.replaceChildren(...section.childNodes);
    if (isOpen) shown.querySelector('details').open = true;
    tellTimes(shown);
  }
}

const before = new Map([...document.querySelectorAll('section')].map(({ id, innerHTML }) => [id, innerHTML]));
const isTouched = ({ type, value, defaultValue }) => type !== 'checkbox' && value !== defaultValue;

/** Instants in the reader's own time. */
function tellTimes(part) {
  const today = new Date().toDateString();
  for (const element of part.querySelectorAll('time')) {
    const at = new Date(element.dateTime);
    const dateStyle = at.toDateString() === today ? undefined : 'medium';
    element.textContent = at.toLocaleString('en-GB', { dateStyle, timeStyle: 'short' });
  }
}

tellTimes(document);
setInterval(() => renew().catch(() => say('The backend does not answer.')), 1000);
