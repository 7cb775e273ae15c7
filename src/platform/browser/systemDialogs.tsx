/*
 * Provides the app's modal sheets and their texts. showFormDialog mounts a React form in a dialog
 * element and resolves when that element closes. showContactForm and confirmDemoPayment each
 * supply content and labels, wait for it, and turn its FormData or null into their own result. The
 * labels come from getDialogTexts, which is called anew for each dialog and so follows a change of
 * the page's language.
 */
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { takeCloseRequests } from '../backButton';
import type { CardPayment } from '../cardPayment';
import type { PickedContact } from '../pickedContact';

type FormDialog = {
  title: string;
  /**
   * Inputs in here need a `name` to appear in the resolved FormData; those without one are left
   * out.
   */
  content: ReactNode;
  cancelLabel: string;
  submitLabel: string;
};

/**
 * A sheet over the whole app, where a phone would show a screen of the system. Resolves with its
 * fields, or with null when the member cancels.
 */
export function showFormDialog(form: FormDialog): Promise<FormData | null> {
  const dialog = document.body.appendChild(document.createElement('dialog'));
  dialog.className = 'system-dialog';
  dialog.ariaLabel = form.title;
  const root = createRoot(dialog);
  // Only closes the element. The `close` listener below does the rest, so the Cancel button, a
  // close request and Escape end the same way.
  const cancel = () => dialog.close();
  const releaseCloseRequests = takeCloseRequests(cancel);
  // Stays null unless the form is submitted, which is how a cancelled dialog is told from a
  // confirmed one.
  let fields: FormData | null = null;

  // Renders at once, so that `showModal` finds the form's elements and can move the focus to one
  // of them.
  flushSync(() =>
    root.render(
      <form
        onSubmit={(event) => {
          event.preventDefault();
          // The browser fires `submit` only after `required` and `pattern` hold, so the values are
          // valid here. They are read before closing, because the listener unmounts the form.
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

  // Closing queues its event as a task, so the listener is in time although the dialog is already
  // open.
  return new Promise((resolve) =>
    dialog.addEventListener('close', () => {
      // Pairs with `takeCloseRequests` above: `cancel` must not stay registered for a dialog that
      // is gone.
      releaseCloseRequests();
      root.unmount();
      dialog.remove();
      resolve(fields);
    }),
  );
}

/**
 * The whole value has to match: "+33 6 12" passes with five digits, "12" and "none" do not.
 * `String.raw` keeps the backslashes for the regular expression.
 */
const phonePattern = String.raw`\s*\+?[\s.\-\(\)]*(\d[\s.\-\(\)]*){3,}`;

export async function showContactForm(): Promise<PickedContact | null> {
  const texts = getDialogTexts();
  const fields = await showFormDialog({
    title: texts.contact,
    cancelLabel: texts.cancel,
    submitLabel: texts.select,
    content: (
      <>
        <label>
          {texts.givenName}
          <input name="givenName" autoComplete="off" />
        </label>
        <label>
          {texts.familyName}
          <input name="familyName" autoComplete="off" />
        </label>
        <label>
          {texts.phone}
          <input name="phone" type="tel" autoComplete="off" pattern={phonePattern} required />
        </label>
      </>
    ),
  });
  if (!fields) return null;
  // `get` can return null or a File by type, hence `String`. A misspelt name would give the text
  // "null", so the names must equal those of the inputs.
  const read = (name: string) => String(fields.get(name)).trim();
  // A name of spaces only is trimmed to nothing and becomes null.
  return {
    givenName: read('givenName') || null,
    familyName: read('familyName') || null,
    emails: [],
    phones: [{ number: read('phone') }],
  };
}

export async function confirmDemoPayment({ merchantName, billing }: CardPayment): Promise<boolean> {
  const texts = getDialogTexts();
  const fields = await showFormDialog({
    title: `${texts.payment} · ${merchantName}`,
    cancelLabel: texts.cancel,
    submitLabel: texts.pay,
    content: (
      <>
        <p style={cardStyle}>
          <span style={{ font: '18px FragmentMono-Regular, monospace' }}>•••• •••• •••• 4242</span>
          {billing.name}
        </p>
        <p>{texts.paymentNote}</p>
      </>
    ),
  });
  // An empty FormData counts as paid, since this dialog has no fields to fill in.
  return fields !== null;
}

const cardStyle = {
  display: 'grid',
  gap: 8,
  padding: '64px 20px 20px',
  borderRadius: 16,
  background: '#2b3a55 linear-gradient(135deg, #2b3a55, #4a5f8a)',
  color: '#fff',
};

/**
 * The top margin of `auto` pushes the sheet to the bottom edge, and `max-height` keeps it within
 * the window. This constant is read when a dialog renders, after the module has loaded, so it may
 * stand below its use.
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

// On a phone the system and the payment service word these dialogs, so no catalog holds the texts.
const en = {
  cancel: 'Cancel',
  select: 'Select',
  crop: 'Crop the photo',
  zoom: 'Zoom',
  contact: 'Contact',
  givenName: 'First name',
  familyName: 'Last name',
  phone: 'Phone number',
  payment: 'Demo payment',
  paymentNote: 'This stands in for the card payment sheet. No card is charged.',
  pay: 'Pay',
};

/**
 * The type requires each language to hold all the keys of `en`. Only the first two letters of the
 * page's language are looked up, so "fr-CA" finds `fr`, and a language not listed gets `en`.
 */
const texts: Record<string, typeof en> = {
  en,
  fr: {
    cancel: 'Annuler',
    select: 'Sélectionner',
    crop: 'Recadrer la photo',
    zoom: 'Zoom',
    contact: 'Contact',
    givenName: 'Prénom',
    familyName: 'Nom',
    phone: 'Numéro de téléphone',
    payment: 'Paiement de démonstration',
    paymentNote: 'Cet écran remplace le paiement par carte. Aucune carte n’est débitée.',
    pay: 'Payer',
  },
  es: {
    cancel: 'Cancelar',
    select: 'Seleccionar',
    crop: 'Recortar la foto',
    zoom: 'Zoom',
    contact: 'Contacto',
    givenName: 'Nombre',
    familyName: 'Apellidos',
    phone: 'Número de teléfono',
    payment: 'Pago de demostración',
    paymentNote: 'Esta pantalla sustituye al pago con tarjeta. No se realiza ningún cargo.',
    pay: 'Pagar',
  },
  pt: {
    cancel: 'Cancelar',
    select: 'Selecionar',
    crop: 'Recortar a fotografia',
    zoom: 'Zoom',
    contact: 'Contacto',
    givenName: 'Nome próprio',
    familyName: 'Apelido',
    phone: 'Número de telefone',
    payment: 'Pagamento de demonstração',
    paymentNote: 'Este ecrã substitui o pagamento com cartão. Nenhum cartão é debitado.',
    pay: 'Pagar',
  },
};

/** In the language of the page, which follows the member's. */
export const getDialogTexts = (): typeof en =>
  texts[document.documentElement.lang.slice(0, 2)] ?? en;
