import type { AlertButton } from 'react-native';

export type { AlertButton };

let shown: HTMLDialogElement | undefined;

/** The browser's twin: React Native's own alert does nothing there. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  shown?.close();
  const dialog = (shown = element('dialog', '', dialogCss));
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.append(element('h2', title, titleCss));
  if (message) dialog.append(element('p', message, messageCss));
  const row = element('div', '', rowCss);
  dialog.append(row);
  let cancel: HTMLButtonElement | undefined;
  for (const { text, style, onPress } of buttons) {
    const button = element('button', text ?? '', buttonCss(style));
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    row.append(button);
    if (style === 'cancel' || buttons.length === 1) cancel = button;
  }
  dialog.oncancel = (event) => {
    event.preventDefault();
    // A modal below waits for the same Escape.
    addEventListener('keyup', (up) => up.stopPropagation(), { capture: true, once: true });
    cancel?.click();
  };
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, css: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  made.style.cssText = css;
  return made;
}

const dialogCss =
  'border:0;border-radius:20px;padding:24px;width:calc(100% - 48px);box-sizing:border-box;color:#25324B;background:#fff;font-family:SofiaPro-Regular,sans-serif';
const titleCss = 'margin:0 0 8px;font:700 18px/24px Lufga-SemiBold,sans-serif';
const messageCss = 'margin:0;font-size:15px;line-height:22px;white-space:pre-line';
const rowCss = 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:8px;margin-top:20px';
const buttonCss = (style: AlertButton['style']) =>
  `border:0;background:none;min-height:48px;padding:0 12px;font:500 16px SofiaPro-Medium,sans-serif;cursor:pointer;color:${
    style === 'destructive' ? '#B42318' : '#456A63'
  }`;
