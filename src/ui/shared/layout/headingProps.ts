/** 1 is the title of a screen, 2 that of a section or a dialog; null for large text that is none. */
export type HeadingLevel = 1 | 2 | 3 | null;

/** Marks a text as a heading for screen readers. The level says nothing of its size. */
export const headingProps = (level: HeadingLevel) =>
  level === null ? undefined : ({ role: 'heading', 'aria-level': level } as const);
