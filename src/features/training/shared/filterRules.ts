/** Whether a value passes a choice list. A list that is not set lets everything pass. */
export const allows = <Id>(chosen: Id[] | undefined, id: Id | null | undefined): boolean =>
  !chosen || (id != null && chosen.includes(id));

export const allowsAny = <Id>(chosen: Id[] | undefined, ids: Id[]): boolean =>
  !chosen || ids.some((id) => chosen.includes(id));
