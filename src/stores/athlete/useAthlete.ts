import { useEffect, useState } from 'react';
import type { Athlete } from './athleteApi';
import { useStoreAthlete } from './StoreAthleteProvider';

/** The signed-in member's account, current after every change. */
export function useAthlete(): Athlete | undefined {
  const { addStoreAthleteListener } = useStoreAthlete();
  const [athlete, setAthlete] = useState<Athlete>();
  useEffect(() => {
    const listener = addStoreAthleteListener(setAthlete);
    return () => listener.remove();
  }, [addStoreAthleteListener]);
  return athlete;
}
