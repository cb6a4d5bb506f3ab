interface DialogOptions {
  title: string;
  message?: string;
  role?: 'dialog' | 'alertdialog';
  /** Shown under the message; the dialog then takes most of the screen. */
  content?: HTMLElement;
  field?: HTMLInputElement;
  buttons: string[];
  /** Closes the dialog. */
  signal?: AbortSignal;
  dismissible?: boolean;
}

const STYLES = `
.system-dialog { box-sizing: border-box; margin: 0; padding: 24px 24px 12px; border: 0; border-radius: 20px;
  transform: translate(-50%, -50%); display: flex; flex-direction: column; gap: 12px; background: #fff; color: #1c1b1f;
  font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px #0005; overflow-wrap: anywhere; }
.system-dialog::backdrop { background: #0006; }
.system-dialog h2 { margin: 0; font-size: 18px; font-weight: 600; }
.system-dialog p { margin: 0; color: #49454f; white-space: pre-line; }
.system-dialog-buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; }
.system-dialog button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px;
  background: none; color: #0b57d0; font: inherit; font-weight: 600; cursor: pointer; }
.system-dialog button:hover { background: #0b57d014; }`;

export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
): HTMLElementTagNameMap[Tag] {
  return Object.assign(document.createElement(tag), properties);
}

/** Stands in for a dialog of the phone's system. Resolves to the index of the pressed button, if one was pressed. */
export function showDialog(options: DialogOptions): Promise<number | undefined> {
  const { title, message, role = 'dialog', content, field, buttons, signal, dismissible = true } = options;
  const root = document.getElementById('root') ?? document.body;
  const { left, top, width, height } = root.getBoundingClientRect();

  const dialog = element('dialog', {
    className: 'system-dialog',
    role,
    ariaModal: 'true',
    ariaLabel: title || message,
  });
  Object.assign(dialog.style, {
    left: `${left + width / 2}px`,
    top: `${top + height / 2}px`,
    width: `${content ? width - 24 : Math.min(width - 48, 320)}px`,
    height: content ? `${height - 48}px` : undefined,
  });

  const row = element('div', { className: 'system-dialog-buttons' });
  row.append(
    ...buttons.map((textContent, index) =>
      element('button', { textContent, onclick: () => dialog.close(String(index)) }),
    ),
  );
  dialog.append(element('style', { textContent: STYLES }));
  if (title) dialog.append(element('h2', { textContent: title }));
  if (message) dialog.append(element('p', { textContent: message }));
  if (content) dialog.append(content);
  if (field) dialog.append(field);
  dialog.append(row);
  signal?.addEventListener('abort', () => dialog.close());

  return new Promise((resolve) => {
    dialog.addEventListener('cancel', (event) => {
      if (!dismissible) event.preventDefault();
    });
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue ? Number(dialog.returnValue) : undefined);
    });
    root.append(dialog);
    dialog.showModal();
  });
}
