/** Null stands for a choice such as "not specified". */
export type ChoiceValue = string | number | boolean | null;

/** A choice of lists, wheels, select dialogs and tab buttons; `value` names it within its list. */
export type ChoiceOption<Value extends ChoiceValue = string | number> = {
  value: Value;
  label: string;
  subLabel?: string;
};
