import { useEffect, useRef } from 'react';

const needsStreamLibrary = (video: HTMLVideoElement, url: string) =>
  /\.m3u8($|[?#])/i.test(url) && !video.canPlayType('application/vnd.apple.mpegurl');

async function playStream(video: HTMLVideoElement, url: string) {
  const { default: Hls } = await import('hls.js/light');
  const stream = new Hls();
  stream.loadSource(url);
  stream.attachMedia(video);
  return stream;
}

/** Returns a function that stops the playback and the download. */
function play(video: HTMLVideoElement, url: string): () => void {
  if (needsStreamLibrary(video, url)) {
    const playing = playStream(video, url);
    playing.catch(() => {}); // The player stays black, as with a stream that does not load.
    return () => void playing.then((stream) => stream.destroy()).catch(() => {});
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
