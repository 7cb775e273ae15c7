import { logoPath } from './logoPath';

/** Drawn by the browser itself: the first thing to be seen waits for no library. */
export const Logo = ({ color }: { color: string }) => (
  <svg viewBox="0 0 100 100" width="100%" height="100%" aria-hidden>
    <path {...logoPath} stroke={color} />
  </svg>
);
