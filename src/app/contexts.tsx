import {
  type Context,
  createContext,
  type FunctionComponent,
  type PropsWithChildren,
  use,
} from 'react';

const contexts: Context<unknown>[] = [];

/**
 * `createContext` for a value that a screen or a navigator provides. Sheets and overlays render
 * outside of their screen, and React Native has no portals: they get these contexts handed over.
 */
export function createScreenContext<Value>(defaultValue: Value): Context<Value> {
  const context = createContext(defaultValue);
  contexts.push(context as Context<unknown>);
  return context;
}

export const listScreenContexts = (): Context<unknown>[] => [...contexts];

/** The value of a context that is of no use without its provider. */
export function useProvided<T>(context: Context<T | null>): T {
  const value = use(context);
  if (!value) throw new Error('The provider of this value is not among the parents');
  return value;
}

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
