import { useState } from 'react';

function createSheets<Handles extends object>() {
  const sheets = {} as Handles;
  const attach = (handle: Partial<Handles> | null) => void Object.assign(sheets, handle);
  return { sheets, attach };
}

/** Gathers the display functions of a screen's sheets. Each sheet takes `attach` as its ref. */
export function useSheets<Handles extends object>() {
  return useState(createSheets<Handles>)[0];
}
