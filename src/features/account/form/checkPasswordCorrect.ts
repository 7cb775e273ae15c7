const passwordMinLength = 6;

/** What a new password must have, in the order in which it is listed. */
export const rules = ['passwordLength'] as const;
export type PasswordRule = (typeof rules)[number];

export const checkPasswordCorrect = (password: string): Record<PasswordRule, boolean> => ({
  passwordLength: password.length >= passwordMinLength,
});
