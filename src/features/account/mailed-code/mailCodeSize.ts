/** How many characters a mailed code has. */
export const mailCodeSize = 6;
