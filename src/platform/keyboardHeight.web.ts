/**
 * Reports how much of the page the keyboard covers. Most browsers make the page smaller
 * instead; the others keep its size and only show less of it.
 */
export function followKeyboardHeight(listener: (height: number) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const tell = () => {
    const isZoomed = view.scale > 1;
    const covered = window.innerHeight - view.offsetTop - view.height;
    listener(isZoomed ? 0 : Math.max(0, Math.round(covered)));
  };
  tell();
  view.addEventListener('resize', tell);
  view.addEventListener('scroll', tell);
  return () => {
    view.removeEventListener('resize', tell);
    view.removeEventListener('scroll', tell);
  };
}
