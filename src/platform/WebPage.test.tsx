/*
 * Renders the page in an iframe and records what it reports through `onNavigate`, to check which
 * addresses are opened and which messages are believed.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { WebPage } from './WebPage';

function open(url: string) {
  const steps: [string | undefined, boolean][] = [];
  const { container } = render(
    <WebPage url={url} onNavigate={(page) => steps.push([page.url, page.isLoading])} />,
  );
  return { steps, frame: container.querySelector('iframe') as HTMLIFrameElement };
}

test('an address that is no web address is not opened, and no page may replace the app', () => {
  const { frame } = open('javascript:alert(1)');
  expect(frame.src).toBe('about:blank');
  // Without a sandbox the value would be empty and the next check would pass for nothing.
  expect(frame.sandbox.length).toBeGreaterThan(0);
  expect(frame.sandbox.value).not.toContain('top-navigation');
});

test('the frame reports its pages, and believes a page only about its own origin', async () => {
  const url = `${location.origin}/package.json`;
  const { steps, frame } = open(url);
  // The effect reports the loading and the frame's load event its end. Waiting for both keeps them
  // ahead of the messages sent below.
  await expect.poll(() => steps.length).toBe(2);

  const tell = (source: Window | null, origin: string, told: string) =>
    window.dispatchEvent(new MessageEvent('message', { source, origin, data: { url: told } }));
  tell(window, 'https://club.test', 'https://club.test/success?from=elsewhere');
  // This origin is a bare prefix of the address, so only the slash that `toldAddress` appends
  // makes it fail.
  tell(frame.contentWindow, 'https://club.te', 'https://club.test/success?from=stranger');
  tell(frame.contentWindow, 'https://club.test', 'https://club.test/success');
  expect(steps).toEqual([
    [url, true],
    [url, false],
    ['https://club.test/success', false],
  ]);
});
