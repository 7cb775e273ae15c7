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
  return {
    find: (email: string): Recovery | undefined =>
      recovery?.email === email ? recovery : undefined,
    keep(next: Recovery | undefined): void {
      recovery = next;
    },
  };
}
