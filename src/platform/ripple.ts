/** Whether a press shows by itself, as a wave of colour from the finger. */
export const hasRipple = true;
