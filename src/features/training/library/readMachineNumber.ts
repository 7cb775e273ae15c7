/** The exercise number on a machine's QR code, or null when the code holds none. */
export function readMachineNumber(code: string): number | null {
  if (Number.isNaN(Number(code))) return null;
  const number = Number(/^\+?(\d+)/.exec(code.trim())?.[1]);
  return number > 0 ? number : null;
}
