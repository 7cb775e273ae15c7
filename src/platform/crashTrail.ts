export type Breadcrumb = { message: string; metadata: Record<string, unknown>; type: string };
export type CrashUser = { id: string; email: string; name: string };
export type CrashServiceSettings = {
  key?: string;
  codeBundleId: string;
  releaseStage: string | null;
};

const longestTrail = 100;

/** The latest breadcrumbs and errors of this run, to be read while developing and in tests. */
export const crashTrail = {
  breadcrumbs: [] as Breadcrumb[],
  errors: [] as unknown[],
  add(breadcrumb: Breadcrumb): void {
    crashTrail.breadcrumbs.push(breadcrumb);
    if (crashTrail.breadcrumbs.length > longestTrail) crashTrail.breadcrumbs.shift();
  },
  addError(error: unknown): void {
    crashTrail.errors.push(error);
    if (crashTrail.errors.length > longestTrail) crashTrail.errors.shift();
  },
  clear(): void {
    crashTrail.breadcrumbs = [];
    crashTrail.errors = [];
  },
};
