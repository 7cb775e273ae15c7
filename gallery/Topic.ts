import type { ReactNode } from 'react';

/** A component and the states in which it is shown. */
export type Example = {
  name: string;
  /** Each state takes a whole screen, with navigation and dialogs. */
  isScreen?: boolean;
  states: Record<string, () => ReactNode>;
};

export type Topic = { title: string; examples: Example[] };
