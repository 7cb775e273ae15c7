/*
 * Mounts a React form in a modal dialog element and settles one promise when that element closes.
 * Submitting stores the form's data in `fields` before closing; the other ways out leave it null.
 * Cleanup and result both hang on the `close` event, so no way out can skip them.
 */
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { takeCloseRequests } from '../closeRequests';

type FormDialog = {
  title: string;
  content: ReactNode;
  cancelLabel: string;
  submitLabel: string;
};

/**
 * Rendered inside the form, so the styles come and go with the dialog. Range inputs are left out
 * of the boxed look meant for text fields. iOS Safari zooms the page in when a focused field has
 * text smaller than 16px.
 */
const css = `
.system-dialog {
  box-sizing: border-box; width: 100%; max-width: 480px; max-height: 100%; margin: auto auto 0;
  padding: 24px 20px; border: 0; border-radius: 24px 24px 0 0;
  background: light-dark(#fff, #242426); color: CanvasText; font: 15px/22px Inter-Regular, sans-serif;
  &::backdrop { background: #0009; }
  & form { display: grid; gap: 16px; }
  & h2 { margin: 0; font: 20px/28px Inter-SemiBold, sans-serif; }
  & p { margin: 0; }
  & label { display: grid; gap: 4px; }
  & input { margin: 0; font: inherit; accent-color: CanvasText; }
  & input:not([type=range]) {
    padding: 12px; border: 1px solid #8a8a8e; border-radius: 10px; background: none; font-size: 16px;
  }
  & footer { display: flex; gap: 12px; margin-top: 8px; }
  & button {
    flex: 1; min-height: 48px; border: 0; border-radius: 24px; cursor: pointer;
    background: #8883; color: inherit; font: 15px Inter-SemiBold, sans-serif;
  }
  & button[type=submit] { background: CanvasText; color: Canvas; }
}`;

/**
 * A sheet over the whole app, where a phone would show a screen of the system. Resolves with its
 * fields, or with null when the member cancels.
 */
export function showFormDialog(form: FormDialog): Promise<FormData | null> {
  const dialog = document.body.appendChild(document.createElement('dialog'));
  dialog.className = 'system-dialog';
  dialog.ariaLabel = form.title;
  const root = createRoot(dialog);
  const cancel = () => dialog.close();
  const releaseCloseRequests = takeCloseRequests(cancel);
  let fields: FormData | null = null;

  // A plain render may finish later. The form has to be in place before `showModal`, which gives
  // the focus to an element inside the dialog.
  flushSync(() =>
    root.render(
      <form
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load a new page.
          event.preventDefault();
          fields = new FormData(event.currentTarget);
          dialog.close();
        }}
      >
        <style>{css}</style>
        <h2>{form.title}</h2>
        {form.content}
        <footer>
          <button type="button" onClick={cancel}>
            {form.cancelLabel}
          </button>
          <button type="submit">{form.submitLabel}</button>
        </footer>
      </form>,
    ),
  );
  dialog.showModal();

  // `close` fires in a later task, so a listener added after `showModal` still catches it.
  return new Promise((resolve) =>
    dialog.addEventListener('close', () => {
      releaseCloseRequests();
      root.unmount();
      dialog.remove();
      resolve(fields);
    }),
  );
}
