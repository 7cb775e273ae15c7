/** A recovery whose code has been mailed. */
export type Recovery = {
  email: string;
  emailCode: string;
  /** Absent until it keeps every rule. */
  password: string | null;
};

export type RecoveryDraft = ReturnType<typeof createRecoveryDraft>;

/** What somebody has typed of a recovery, for when the screen opens again. */
export function createRecoveryDraft() {
  let recovery: Recovery | undefined;
  let lastMailTime: number | undefined;
  return {
    find: (email: string) =>
      recovery?.email === email ? { ...recovery, lastMailTime } : undefined,
    /** For somebody who has not typed the address at the sign-in. */
    getEmail: () => recovery?.email ?? '',
    noteMail(): void {
      lastMailTime = Date.now();
    },
    keep(next: Recovery | undefined): void {
      recovery = next;
    },
  };
}
