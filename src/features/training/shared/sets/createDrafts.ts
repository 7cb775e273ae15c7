export type Drafts = ReturnType<typeof createDrafts>;

/** Keeps the answer of a dialog whose save failed, so that the dialog opens on it the next time. */
export function createDrafts() {
  const drafts = new Map<string, unknown>();
  return {
    /** `save` has failed when it rejects or resolves with false. Declining drops the draft. */
    async askAndSave<Answer>(
      key: string,
      ask: (draft?: Answer) => Promise<Answer>,
      save: (answer: Answer) => Promise<unknown>,
    ): Promise<void> {
      const draft = drafts.get(key) as Answer | undefined;
      drafts.delete(key);
      const answer = await ask(draft);
      drafts.set(key, answer);
      if ((await save(answer)) !== false) drafts.delete(key);
    },
  };
}
