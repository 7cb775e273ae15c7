import { type ComponentType, createElement, type ReactNode, use } from 'react';
import { ErrorBoundary } from '@/app/CrashReporter';
import { createScreenContext } from '@/app/contexts';
import { parseEntry } from './parseEntry';
import { WidgetLine } from './WidgetLine';

const ignore = () => {};

function renderElement(entry: unknown, index: number, registry: TemplateRegistry): ReactNode {
  if (Array.isArray(entry)) {
    return (
      <WidgetLine key={index}>
        {entry.map((cell, place) => renderElement(cell, place, registry))}
      </WidgetLine>
    );
  }
  const element = parseEntry(entry, (name) => Object.hasOwn(registry, name));
  if (!element) return null;
  return (
    // An entry that throws stays empty until another one takes its place.
    <ErrorBoundary key={`${index} ${JSON.stringify(element)}`} onError={ignore}>
      {createElement(registry[element.name], element.props)}
    </ErrorBoundary>
  );
}

/** The entries of a club's template, one after the other. The screen lays them out. */
export function CustomComponentList({ components }: { components: unknown }) {
  const registry = use(TemplateRegistryContext);
  if (!Array.isArray(components)) return null;
  return components.map((entry, index) => renderElement(entry, index, registry));
}

/** The components that a template may name. Each must render without any prop. */
// biome-ignore lint/suspicious/noExplicitAny: each component has props of its own
export type TemplateRegistry = Readonly<Record<string, ComponentType<any>>>;

/** The shell provides it, since the components belong to many features. */
export const TemplateRegistryContext = createScreenContext<TemplateRegistry>({});
