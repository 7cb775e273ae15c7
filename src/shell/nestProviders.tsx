import type { ComponentType, ReactNode } from 'react';

type Provider = ComponentType<{ children: ReactNode }>;

/** One provider out of many. The first is the outermost: each can use those before it. */
export function nestProviders(providers: Provider[]): Provider {
  return ({ children }) =>
    providers.reduceRight((inner, Each) => <Each>{inner}</Each>, children) as ReactNode;
}
