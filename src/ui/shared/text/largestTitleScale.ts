/** A header's title has one line, which the largest system text would leave room for one word in. */
export const largestTitleScale = 1.4;
