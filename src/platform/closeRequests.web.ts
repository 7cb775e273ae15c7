/** Calls `close` at the Escape key or a phone's back gesture, until the answer is called. */
export function takeCloseRequests(close: () => void): () => void {
  const listen = (event: KeyboardEvent) => {
    // Escape that ends the composing of a character belongs to the text field.
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    event.preventDefault();
    close();
  };
  document.addEventListener('keydown', listen);
  // Without it the back gesture would leave the page. Only some browsers know it.
  const watcher = globalThis.CloseWatcher && new CloseWatcher();
  watcher?.addEventListener('close', close);
  return () => {
    document.removeEventListener('keydown', listen);
    watcher?.destroy();
  };
}
