import type { ReactNode } from 'react';
import { experimental_LayoutConformance as LayoutConformance } from 'react-native';

/**
 * Lays out what it holds by the rules of CSS, as a browser does. The platform's own differ where
 * old apps rely on them: there a view grows to all the room there is around a child that may grow.
 */
export const CssLayout = ({ children }: { children: ReactNode }) => (
  <LayoutConformance mode="strict">{children}</LayoutConformance>
);
