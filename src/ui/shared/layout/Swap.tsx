import type { ReactNode } from 'react';

type SwapProps = { show?: boolean; children: [ReactNode, ReactNode] };

/** Renders its second child while `show` is true, the first one otherwise. */
export const Swap = ({ show, children: [first, second] }: SwapProps) => (show ? second : first);
