import type { ComponentType } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';

/** The components that a template may name. Each must render without any prop. */
// biome-ignore lint/suspicious/noExplicitAny: each component has props of its own
export type TemplateRegistry = Readonly<Record<string, ComponentType<any>>>;

/** The shell provides it, since the components belong to many features. */
export const TemplateRegistryContext = createScreenContext<TemplateRegistry>({});
