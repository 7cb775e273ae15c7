import type { ComponentProps, ReactElement } from 'react';
import type { PVLIcon } from '@/ui/pvl/text/PVLIcon';

/** What the dialog of a filter's choices is asked for. */
export type FilterRequest = {
  title?: string;
  contents: readonly FilterChoice[];
  selected?: readonly (string | number)[];
  limit?: number;
  headerElement?: ReactElement;
  /** Called with the ids that are ticked after each press. */
  onTicksChange?: (ids: readonly (string | number)[]) => void;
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

/** One choice of a filter. Where it has a `key`, that is what the setting holds in place of the id. */
export type FilterChoice = { id: string | number; name: string; key?: string | number };

/** A free text, an on/off filter, or one that offers choices. */
export type FilterKind = 'SearchTextField' | 'boolean' | readonly FilterChoice[];

/** The filters that a list offers, in the order in which its bar shows them. */
export type FilterDataLists<Key extends string = string> = { [key in Key]: FilterKind };

export type FilterValue = boolean | string | readonly (string | number)[];

/** The active filters only: a key that is absent sets no condition. */
export type FilterSetting<Key extends string = string> = { [key in Key]?: FilterValue };

/** How long a member pauses in the typing before the list follows. */
export const searchPauseInMs = 500;
