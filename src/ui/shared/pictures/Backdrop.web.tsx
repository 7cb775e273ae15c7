import type { BackdropProps } from './BackdropProps';

/** The browser's own element: the first screen would otherwise wait for the picture library. */
export function Backdrop({ source, width, height }: BackdropProps) {
  return (
    <img
      alt=""
      src={typeof source === 'object' ? source.uri : String(source)}
      draggable={false}
      decoding="async"
      style={{ position: 'absolute', top: 0, left: 0, width, height, objectFit: 'cover' }}
    />
  );
}
