import { confirmDemoPayment } from './browser/systemDialogs';
import type { CardPayment, CardPaymentResult } from './cardPayment';
import { getHomeServer } from './homeServer';

const timeoutInMs = 30_000;

let prepared: CardPayment | undefined;

export async function preparePaymentSheet(payment: CardPayment): Promise<boolean> {
  const { publishableKey, customer, ephemeralKey, paymentIntent } = payment;
  prepared = publishableKey && customer && ephemeralKey && paymentIntent ? payment : undefined;
  return prepared !== undefined;
}

/** A stand-in, marked as such, for which the demo club plays the payment service. */
export async function presentPaymentSheet(): Promise<CardPaymentResult> {
  const payment = prepared;
  prepared = undefined;
  if (!payment) return 'failed';
  if (!(await confirmDemoPayment(payment))) return 'closed';
  const response = await fetch(`${getHomeServer()}demo/cardPayment`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ paymentIntent: payment.paymentIntent }),
    signal: AbortSignal.timeout(timeoutInMs),
  }).catch(() => undefined);
  // Any other server may send a page of its own with status 200.
  return response?.status === 204 ? 'paid' : 'failed';
}
