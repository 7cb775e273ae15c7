/** A choice of lists, wheels, select dialogs and tab buttons; `value` names it within its list. */
export type ChoiceOption<Value extends string | number = string | number> = {
  value: Value;
  label: string;
  subLabel?: string;
};
