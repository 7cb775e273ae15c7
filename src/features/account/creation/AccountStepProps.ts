import type { AccountForm } from './accountDraft';

export type AccountStepProps = {
  form: AccountForm;
  onChange: (part: Partial<AccountForm>) => void;
  /** The keyboard's last key was pressed. */
  onDone: () => void;
};
