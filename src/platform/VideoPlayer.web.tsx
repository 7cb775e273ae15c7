import { useEffect, useRef } from 'react';

const needsStreamLibrary = (video: HTMLVideoElement, url: string) =>
  /\.m3u8($|[?#])/i.test(url) && !video.canPlayType('application/vnd.apple.mpegurl');

/** Returns a function that stops the playback and the download. */
function play(video: HTMLVideoElement, url: string): () => void {
  if (needsStreamLibrary(video, url)) {
    const stream = import('./browser/playStream').then(({ playStream }) => playStream(video, url));
    stream.catch(() => {}); // The player stays black, as with a stream that does not load.
    return () => void stream.then((stop) => stop()).catch(() => {});
  }
  video.src = url;
  return () => {
    video.removeAttribute('src');
    video.load();
  };
}

export function VideoPlayer({ url }: { url: string }) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => (video.current ? play(video.current, url) : undefined), [url]);
  return (
    // biome-ignore lint/a11y/useMediaCaption: the clubs' videos come without captions
    <video
      ref={video}
      controls
      autoPlay
      playsInline
      style={{ flex: 1, width: '100%', minHeight: 0, background: '#000000' }}
    />
  );
}
