import type { ComponentProps, ReactElement } from 'react';
import type { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import type { FilterChoice, FilterValue } from './filterVocabulary';

/** What the dialog of a filter's choices is asked for. */
export type FilterRequest = {
  title?: string;
  contents: readonly FilterChoice[];
  selected?: readonly (string | number)[];
  limit?: number;
  headerElement?: ReactElement;
};

/** How a single filter of the bar differs from the others. */
export type FilterBehavior = {
  /** Decides whether the filter counts as active. */
  isActive?: (value: FilterValue | undefined) => boolean;
  /** What the filter falls back to when its choices are reset. */
  defaultValue?: FilterValue;
  /** Stands above the choices in their dialog. */
  headerElement?: ReactElement;
  /** Most choices at a time. */
  limit?: number;
  /** Shows the choices in a dialog of the caller's own; it rejects when they are reset. */
  displayCustomModal?: (request: FilterRequest) => Promise<readonly (string | number)[]>;
  /** Renders the choices as chips of the bar itself. */
  renderInline?: boolean;
  icon?: ComponentProps<typeof PVLIcon>['name'];
};
