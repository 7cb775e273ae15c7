import { useEffect } from 'react';
import { lockOrientation, type Orientation } from '@/platform/orientation';

const locks: Orientation[] = [];

function applyLocks(): void {
  lockOrientation(locks.includes('landscape') ? 'landscape' : 'portrait');
}

/**
 * Holds the app in an orientation while shown. Every screen root asks for portrait, so the rare
 * wish for landscape goes before.
 */
export function OrientationLock({ orientation }: { orientation: Orientation }) {
  useEffect(() => {
    locks.push(orientation);
    applyLocks();
    return () => {
      locks.splice(locks.indexOf(orientation), 1);
      applyLocks();
    };
  }, [orientation]);
  return null;
}
