type Named = { firstname?: string | null; lastname?: string | null };

/** "Léa Marchand", without the names that the record lacks. */
export const getFullName = (person: Named | null | undefined): string =>
  [person?.firstname, person?.lastname].filter(Boolean).join(' ');
