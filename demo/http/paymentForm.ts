/*
 * Builds the page on which a member pays or declines a purchase. The server renders the lines,
 * their total and the texts; the script in the page then sends the choice and leads the browser
 * on, depending on the response.
 */
import { html } from 'hono/html';
import type { Club } from '../data/clubs.ts';
import { formatPrice, inLanguage } from '../kit/language.ts';
import { page } from './page.ts';

/**
 * A club in another language gets the English texts through `inLanguage`.
 */
const pageTexts = {
  en: {
    note: 'This page stands in for a bank. No card is charged.',
    pay: 'Pay',
    decline: 'Let the bank decline',
  },
  fr: {
    note: 'Cette page tient lieu de banque. Aucune carte n’est débitée.',
    pay: 'Payer',
    decline: 'Simuler un refus',
  },
};

/**
 * A bank's page. It pays with a POST to its own address and declines with a DELETE. Then "/success"
 * or "/failed" of `origin` takes its place, so that the browser's Back does not lead to it again.
 */
export function paymentForm(club: Club, lines: { label: string; amount: number }[], origin = '') {
  // Amounts are in cents, as `formatPrice` expects: 2990 and 500 add up to 3490, shown as 34.90
  // euros.
  const total = lines.reduce((sum, { amount }) => sum + amount, 0);
  const texts = inLanguage(club, pageTexts);
  const rows = lines.map(
    ({ label, amount }) => html`<tr><td>${label}</td><td>${formatPrice(club, amount)}</td></tr>`,
  );
  // `origin` travels in an attribute, where the escaping of `html` fits. The script reads it at
  // once, because `document.currentScript` is null by the time a button is clicked. Both buttons
  // are disabled before the request, so a second click can't send another. A request that fails
  // counts as declined.
  const form = html`<style>
  table { width: 100%; border-collapse: collapse; margin: 1.5rem 0 }
  td { padding: 0.7rem 0; border-bottom: 1px solid #8884 }
  td + td { text-align: right }
  button { width: 100%; margin-bottom: 0.75rem; padding: 0.9rem; font: inherit; font-weight: 600;
    border: 1px solid #8888; border-radius: 0.75rem; background: none }
  #pay { border: 0; background: #1e3a8a; color: #fff }
</style>
<p>${texts.note}</p>
<table>${rows}</table>
<button id="pay">${texts.pay} ${formatPrice(club, total)}</button>
<button id="decline">${texts.decline}</button>
<script data-origin="${origin}">
  const returnOrigin = document.currentScript.dataset.origin;
  for (const [id, method] of [['pay', 'POST'], ['decline', 'DELETE']]) {
    document.getElementById(id).onclick = async () => {
      for (const button of document.querySelectorAll('button')) button.disabled = true;
      const response = await fetch(location.href, { method }).catch(() => undefined);
      location.replace(returnOrigin + (id === 'pay' && response?.ok ? '/success' : '/failed'));
    };
  }
</script>`;
  return page(club.record.name, form, club.language);
}
