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
 * Keyed by the first two letters of the page's `lang`: "pt-BR" and "pt-PT" both find `pt`, while
 * "de" finds nothing and falls back to `en`. A key must therefore be a two-letter code in lower
 * case; one such as "pt-BR" would never be found. The type takes its shape from `en`, so a text
 * added there has to be added to each language here before the code type-checks again, and the
 * fallback is needed only for whole languages, not for single texts.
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
