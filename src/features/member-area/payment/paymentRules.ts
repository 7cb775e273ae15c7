import type { FinancialEntry, PaymentRequest } from '@/stores/member-area/paymentApi';

export const sumEntries = (entries: FinancialEntry[]): number =>
  entries.reduce((sum, { totalTI, amount }) => sum + (totalTI || amount || 0), 0);

/** An entry with incidents is paid through these, any other through its invoice. */
export const toPaymentRequest = (entries: FinancialEntry[]): PaymentRequest => ({
  invoiceIds: entries.filter(({ incidentIds }) => incidentIds.length === 0).map(({ id }) => id),
  incidentIds: entries.flatMap(({ incidentIds }) => incidentIds),
});

/** How a payment page has ended, if `address` is one of the two return pages of `host`. */
export function readPaymentEnd(address: string, host: string): 'success' | 'failed' | undefined {
  const [, pageHost, path = ''] = /^https?:\/\/([^/?#]*)([^?#]*)/i.exec(address) ?? [];
  if (pageHost?.toLowerCase() !== host.toLowerCase()) return undefined;
  return (['success', 'failed'] as const).find((end) => path.startsWith(`/${end}`));
}
