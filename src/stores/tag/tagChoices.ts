/** A club's tags as the choices of a filter. */
export const tagChoices = (tags: string[] = []): { id: string; name: string }[] =>
  tags.map((tag) => ({ id: tag, name: tag }));
