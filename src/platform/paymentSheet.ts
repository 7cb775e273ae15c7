import * as Stripe from '@stripe/stripe-react-native';
import type { CardPayment, CardPaymentResult } from './cardPayment';

const returnURL = 'com.vireloft://here';

/** Sets the sheet up for one payment. False when the payment service refuses its keys. */
export async function preparePaymentSheet(payment: CardPayment): Promise<boolean> {
  const { name, email, country } = payment.billing;
  await Stripe.initStripe({ publishableKey: payment.publishableKey, urlScheme: returnURL });
  const { error } = await Stripe.initPaymentSheet({
    merchantDisplayName: payment.merchantName,
    customerId: payment.customer,
    customerEphemeralKeySecret: payment.ephemeralKey,
    paymentIntentClientSecret: payment.paymentIntent,
    allowsDelayedPaymentMethods: false,
    defaultBillingDetails: { name, email, address: { country } },
    returnURL,
  });
  return !error;
}

/** Shows the sheet of the payment that was prepared last. */
export async function presentPaymentSheet(): Promise<CardPaymentResult> {
  const { error } = await Stripe.presentPaymentSheet();
  if (!error) return 'paid';
  return error.code === Stripe.PaymentSheetError.Canceled ? 'closed' : 'failed';
}
