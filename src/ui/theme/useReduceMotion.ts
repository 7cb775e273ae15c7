import { useEffect, useState } from 'react';
import { followReduceMotion } from '@/platform/reduceMotion';

/** Whether the member has asked the system for less motion. */
export function useReduceMotion(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => followReduceMotion(setIsReduced), []);
  return isReduced;
}
