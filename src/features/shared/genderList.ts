/** The choices of sex in their order. Each screen labels them from its own texts. */
export const genderList = ['female', 'male', null] as const;
