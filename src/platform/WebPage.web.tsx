/** A web page that fills its place. Videos play inside of it. */
export function WebPage({ url }: { url: string }) {
  const isWebAddress = /^https?:\/\//i.test(url);
  return (
    <iframe
      title={url}
      src={isWebAddress ? url : 'about:blank'}
      allow="autoplay; fullscreen"
      style={{ flex: 1, border: 0 }}
    />
  );
}
