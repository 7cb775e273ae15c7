/** Keeps a form together on a tablet, where its fields would otherwise run from edge to edge. */
export const formColumn = { alignSelf: 'center', width: '100%', maxWidth: 480 } as const;
