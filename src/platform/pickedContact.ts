export type PickedContact = {
  givenName: string | null;
  familyName: string | null;
  emails: { address: string }[];
  /** There may be none or several: the system picks a contact, not a number. */
  phones: { number: string; label?: string }[];
};
