import { type Context, createContext } from 'react';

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
