/** The latest one to take the requests gets them, as on a phone. */
const takers: { close: () => void }[] = [];

function closeByEscape(event: KeyboardEvent): void {
  // Escape that ends the composing of a character belongs to the text field.
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  event.preventDefault();
  takers.at(-1)?.close();
}

/** Calls `close` at the Escape key or a phone's back gesture, until the answer is called. */
export function takeCloseRequests(close: () => void): () => void {
  const taker = { close };
  takers.push(taker);
  document.addEventListener('keydown', closeByEscape);

  // Without it the back gesture would leave the page. Only some browsers know it.
  let watcher: CloseWatcher | undefined;
  const watch = () => {
    watcher = globalThis.CloseWatcher && new CloseWatcher();
    watcher?.addEventListener('close', () => {
      watch(); // Each serves only once.
      close();
    });
  };
  watch();

  return () => {
    takers.splice(takers.indexOf(taker), 1);
    if (takers.length === 0) document.removeEventListener('keydown', closeByEscape);
    watcher?.destroy();
  };
}
