import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';

type RefusalTexts = { invalidCode: string; codeGone: string };

const refusals: Record<number, keyof RefusalTexts | undefined> = {
  [HttpStatusCode.unprocessableEntity]: 'invalidCode',
  [HttpStatusCode.notFound]: 'invalidCode',
  [HttpStatusCode.conflict]: 'codeGone',
};

/** What is wrong with a mailed code. Absent when the code is not to blame. */
export function getCodeRefusal(error: unknown, texts: RefusalTexts): string | undefined {
  const refusal = isServerError(error) && refusals[error.statusCode ?? 0];
  return refusal ? texts[refusal] : undefined;
}

/** How many characters a mailed code has. */
export const mailCodeSize = 6;
