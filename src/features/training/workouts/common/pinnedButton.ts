/** The place of a screen's main button, over the end of its list. */
export const pinnedButton = { position: 'absolute', left: 16, right: 16, bottom: 16 } as const;

/** The space that lets a list's last row scroll clear of that button. */
export const pinnedButtonRoom = 96;
