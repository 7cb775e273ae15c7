import { type Dispatch, type SetStateAction, useState } from 'react';

/** State that resets whenever one of `causes` changes, without a render of the old one. */
export function useStateUntilChange<State>(
  initial: State,
  causes: readonly unknown[],
): [State, Dispatch<SetStateAction<State>>] {
  const [state, setState] = useState(initial);
  const [seen, setSeen] = useState(causes);
  const hasChanged = causes.some((cause, index) => !Object.is(cause, seen[index]));
  if (hasChanged) {
    setSeen(causes);
    setState(initial);
  }
  return [hasChanged ? initial : state, setState];
}
