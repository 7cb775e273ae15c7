/** One payment. Its keys are secret: they are neither logged nor stored. */
export type CardPayment = {
  publishableKey: string;
  customer: string;
  ephemeralKey: string;
  /** The client secret of the payment intent. */
  paymentIntent: string;
  merchantName: string;
  billing: { name: string; email?: string; country: string };
};

export type CardPaymentResult = 'paid' | 'closed' | 'failed';
