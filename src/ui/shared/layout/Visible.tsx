import type { ReactNode } from 'react';

/** Hidden children are removed, together with whatever they held. */
export function Visible({ show, children }: { show?: unknown; children?: ReactNode }) {
  return show ? children : null;
}
