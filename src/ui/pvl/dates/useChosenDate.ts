import { useState } from 'react';
import { type ModalContext, useContextModal } from '@/ui/pvl/modal/ModalProvider';

type DateQuestion = Parameters<ModalContext['displaySelectDate']>[0];

/** A date that the member chooses in a dialog. `choose` asks; a refusal keeps the former date. */
export function useChosenDate(
  initialDate: string | null | undefined,
  onDateChange?: (date: string) => void,
) {
  const { displaySelectDate } = useContextModal();
  const [date, setDate] = useState(initialDate);
  const choose = async (question: DateQuestion) => {
    const chosen = await displaySelectDate(question).catch(() => null);
    if (!chosen) return;
    setDate(chosen);
    onDateChange?.(chosen);
  };
  return { date, choose };
}
