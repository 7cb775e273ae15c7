/** How long a member pauses in the typing before the list follows. */
export const searchPauseInMs = 500;
