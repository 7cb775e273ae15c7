import type { ReactNode } from 'react';

/** A browser knows no other rules. */
export const CssLayout = ({ children }: { children: ReactNode }) => children;
