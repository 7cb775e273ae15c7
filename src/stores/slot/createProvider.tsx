import { createContext, type FunctionComponent, type PropsWithChildren } from 'react';
import { useProvided } from './useProvided';

export type Provided<Value> = [
  Provider: FunctionComponent<PropsWithChildren>,
  useValue: () => Value,
];

/** A provider that runs `useOwnValue` once for all its children, and the hook that reads it. */
export function createProvider<Value>(useOwnValue: () => Value): Provided<Value> {
  const Context = createContext<Value | null>(null);
  const Provider = ({ children }: PropsWithChildren) => (
    <Context value={useOwnValue()}>{children}</Context>
  );
  const useValue = () => useProvided(Context);
  return [Provider, useValue];
}
