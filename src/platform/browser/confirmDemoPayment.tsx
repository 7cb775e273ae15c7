/*
 * Shows a card and a note in a form dialog and reports true when the member submits it, false when
 * they close it any other way.
 */
import type { CardPayment } from '../cardPayment';
import { getDialogTexts } from './dialogTexts';
import { showFormDialog } from './showFormDialog';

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
  // The content has no inputs, so submitting gives an empty FormData, which still differs from
  // null.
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
