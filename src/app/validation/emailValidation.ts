const address = /[a-z0-9._%+!$&*=^|~#{}/-]+@([a-z0-9-]+\.)+[a-z]{2,22}/;

/** Whether a text holds an e-mail address. Its domain is written in lower case. */
export const emailValidation = (value: unknown): boolean =>
  typeof value === 'string' && address.test(value);
