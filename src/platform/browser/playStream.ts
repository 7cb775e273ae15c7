import Hls from 'hls.js/light';

/** Plays an HLS stream in a browser that cannot by itself. Returns a function that stops it. */
export function playStream(video: HTMLVideoElement, url: string): () => void {
  const stream = new Hls();
  stream.loadSource(url);
  stream.attachMedia(video);
  return () => stream.destroy();
}
