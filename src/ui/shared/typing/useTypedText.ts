import { useLayoutEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

type Typed = { text: string; input: unknown; toEnd?: number; isFresh: boolean };

const isMerelyCleaned = (text: string, value: string) =>
  value === text.trim() || value === text.trim().toLowerCase();

/**
 * Lets a caller rewrite a field's text while the member types in it, with the caret staying where
 * it was: the result's handlers go to the text input, `shownText` is its value.
 *
 * A caller that merely holds the text cleaned (in lower case, without blanks at its ends) sees its
 * version shown once the field is left: before that it would swallow the blank before a next word.
 */
export function useTypedText(value?: string) {
  const [typed, setTyped] = useState<Typed>();

  // Inside a sheet, a `value` from the screen's state arrives one commit late. Writing the former
  // text back meanwhile would cost the caret its place.
  useLayoutEffect(() => {
    if (typed?.isFresh) setTyped({ ...typed, isFresh: false });
  }, [typed]);

  // Android keeps the caret's distance to the end by itself, a browser puts the caret there.
  useLayoutEffect(() => {
    if (typed?.toEnd === undefined || typed.isFresh) return;
    const input = typed.input as HTMLInputElement;
    if (input.value === typed.text || input !== document.activeElement) return;
    const caret = Math.max(0, input.value.length - typed.toEnd);
    input.setSelectionRange(caret, caret);
  }, [typed]);

  const keepsTyped =
    typed && value !== undefined && (typed.isFresh || isMerelyCleaned(typed.text, value));
  return {
    shownText: keepsTyped ? typed.text : value,
    noteTyped: ({ nativeEvent: { text }, target }: TextInputChangeEvent) =>
      setTyped({ text, input: target, toEnd: caretToEnd(target), isFresh: true }),
    noteLeft: () => setTyped(undefined),
  };
}

/** How many characters follow the caret. Unknown outside a browser, and in e-mail fields. */
export function caretToEnd(input: unknown): number | undefined {
  const { value, selectionEnd } = (input ?? {}) as Partial<HTMLInputElement>;
  return value !== undefined && selectionEnd != null ? value.length - selectionEnd : undefined;
}
