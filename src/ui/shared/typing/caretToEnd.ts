/** How many characters follow the caret. Unknown outside a browser, and in e-mail fields. */
export function caretToEnd(input: unknown): number | undefined {
  const { value, selectionEnd } = (input ?? {}) as Partial<HTMLInputElement>;
  return value !== undefined && selectionEnd != null ? value.length - selectionEnd : undefined;
}
