/** The UTC calendar day of a moment, as "YYYY-MM-DD". */
export const utcDay = (moment: Date): string => moment.toISOString().slice(0, 10);
