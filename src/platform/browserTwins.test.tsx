// @ownPage: its dialogs cover the page, and it replaces the camera.

import { press } from '@test/press';
import { render, screen } from '@testing-library/react';
import { encodeQR } from 'qr';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { createCanvas } from './browser/canvas';
import { pickContact } from './contacts';
import { preparePaymentSheet, presentPaymentSheet } from './paymentSheet';
import { pickPicture } from './picturePicker';
import { QRScanner, readQRFromFile } from './qrScanner';
import { captureView } from './viewCapture';

// The tests spy on objects that they share, such as `fetch` and the prototype of inputs. A spy
// left in place would reach into the next test.
afterEach(() => vi.restoreAllMocks());

/**
 * `toDataURL` gives a PNG by default, which keeps the transparent parts that the cropping test
 * relies on.
 */
const toFile = async (canvas: HTMLCanvasElement) =>
  new File([await (await fetch(canvas.toDataURL())).blob()], 'picture.png');

/** What the member does in the next file dialog. Without a file they cancel. */
function chooseFile(file?: File) {
  // A `function`, not an arrow, because `this` has to be the input that was clicked.
  vi.spyOn(HTMLInputElement.prototype, 'click').mockImplementation(function (
    this: HTMLInputElement,
  ) {
    // A FileList has no constructor, so a DataTransfer builds the one to assign to `files`.
    const chosen = new DataTransfer();
    if (file) chosen.items.add(file);
    this.files = chosen.files;
    this.dispatchEvent(new Event(file ? 'change' : 'cancel'));
  });
}

/**
 * Fetches and decodes the address, so the format and the colours come from the encoded picture and
 * not from the canvas it was made of.
 */
async function readPicture(address: string) {
  const file = await (await fetch(address)).blob();
  const picture = await createImageBitmap(file);
  const context = createCanvas(picture.width, picture.height);
  context.drawImage(picture, 0, 0);
  /** Each channel as off or on, which JPEG's losses do not change. */
  const colorAt = (x: number, y: number) =>
    [...context.getImageData(x, y, 1, 1).data.slice(0, 3)].map((part) => Math.round(part / 255));
  return { format: [file.type, picture.width, picture.height], colorAt };
}

/**
 * Each cell is 8 pixels wide and starts 40 pixels in, so the code keeps a white margin. At most 45
 * cells a side fit into the 400 pixels.
 */
function drawQR(text: string) {
  const context = createCanvas(400, 400, '#fff');
  context.fillStyle = '#000';
  for (const [y, row] of encodeQR(text, 'raw').entries()) {
    for (const [x, isDark] of row.entries())
      if (isDark) context.fillRect(40 + x * 8, 40 + y * 8, 8, 8);
  }
  return context.canvas;
}

const avatar = {
  source: 'gallery',
  size: 512,
  frame: 'round',
  cancelLabel: 'Leave',
  chooseLabel: 'Take',
} as const;

// The centred square spans x 100 to 200: blue up to 150, transparent after it, with the red left
// outside. Enlarged 5.12 times, x 10 comes from about 102 and x 500 from about 198, hence blue and
// white.
test('a photo is cropped to a square JPEG of the size asked for, white where it is transparent', async () => {
  const wide = createCanvas(300, 100);
  wide.fillStyle = '#f00';
  wide.fillRect(0, 0, 90, 100);
  wide.fillStyle = '#00f';
  wide.fillRect(90, 0, 60, 100);
  chooseFile(await toFile(wide.canvas));
  const picking = pickPicture(avatar);
  await press('Take');
  const { src = '', path = '' } = (await picking) ?? {};
  // The data URL and the saved file are separate encodings, so both are checked.
  for (const { format, colorAt } of [await readPicture(src), await readPicture(path)]) {
    expect(format).toEqual(['image/jpeg', 512, 512]);
    expect([colorAt(10, 256), colorAt(500, 256)]).toEqual([
      [0, 0, 1],
      [1, 1, 1],
    ]);
  }
});

test('cancelling gives no photo, and a file that is no picture is a failure', async () => {
  chooseFile();
  expect(await pickPicture(avatar)).toBeNull();

  chooseFile(await toFile(drawQR('any')));
  const picking = pickPicture(avatar);
  // Escape must wait for the crop dialog, or there would be nothing to close.
  await screen.findByRole('dialog');
  await userEvent.keyboard('{Escape}');
  expect(await picking).toBeNull();

  // The name promises a PNG but the content is text, so decoding fails before a dialog opens.
  chooseFile(new File(['words'], 'notes.png'));
  await expect(pickPicture(avatar)).rejects.toThrow();
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a code is read from a picture file', async () => {
  chooseFile(await toFile(drawQR('door-7')));
  // If the function were undefined, `?.` would give undefined and the expectation would fail.
  expect(await readQRFromFile?.()).toBe('door-7');
  chooseFile(await toFile(createCanvas(50, 50).canvas));
  await expect(readQRFromFile?.()).rejects.toThrow();
});

test('the camera reads codes while it is shown, and is switched off afterwards', async () => {
  const code = drawQR('door-8');
  const film = code.captureStream();
  // A canvas sends a frame only when something is drawn on it.
  const frames = setInterval(() => code.getContext('2d')?.drawImage(code, 0, 0), 50);
  // Registered at once, so the drawing stops even when an expectation below fails.
  onTestFinished(() => clearInterval(frames));
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockResolvedValue(film);
  const onRead = vi.fn();
  const { unmount } = render(<QRScanner onRead={onRead} style={{ height: 200 }} />);
  // Scanning runs in the background, so the result is polled for. The comparison also shows that
  // the callback gets the text as its only argument.
  await expect.poll(() => onRead.mock.lastCall).toEqual(['door-8']);
  unmount();
  // A stream stays active until its last track ends.
  await expect.poll(() => film.active).toBe(false);
});

test('a view is captured at exactly the size asked for', async () => {
  // Red above and blue below, so one sample near each of two opposite corners shows that the whole
  // view was captured.
  const background = 'linear-gradient(#f00 50%, #00f 50%)';
  // The proportions miss 1080 by 1920 slightly: scaling 187.3 to 1080 would make 333 about
  // 1920.13. The size has to come out exact all the same.
  render(<div data-testid="story" style={{ width: 187.3, height: 333, background }} />);
  // `never` fits any parameter type, so the DOM element passes for the view that `captureView`
  // expects.
  const view = screen.getByTestId('story') as never;
  const { format, colorAt } = await readPicture(
    await captureView(view, { width: 1080, height: 1920 }),
  );
  expect(format).toEqual(['image/png', 1080, 1920]);
  expect([colorAt(5, 5), colorAt(1070, 1910)]).toEqual([
    [1, 0, 0],
    [0, 0, 1],
  ]);
});

test('a typed contact needs a phone number', async () => {
  const picking = pickContact();
  await userEvent.fill(screen.getByLabelText('First name'), ' Zoé ');
  // This does not match the phone pattern, so the first press leaves the dialog open, and the
  // second `fill` still finds its field.
  await userEvent.fill(screen.getByLabelText('Phone number'), 'none');
  await press('Select');
  await userEvent.fill(screen.getByLabelText('Phone number'), '+33 6 12 34 56 78');
  await press('Select');
  expect(await picking).toEqual({
    givenName: 'Zoé',
    familyName: null,
    emails: [],
    phones: [{ number: '+33 6 12 34 56 78' }],
  });
});

// Columns: button, response status, result, number of requests. A 200 has to fail as well, so a
// successful status alone is not enough. Cancelling sends nothing, whatever the status.
test.each([
  ['Pay', 204, 'paid', 1],
  ['Pay', 402, 'failed', 1],
  ['Pay', 200, 'failed', 1],
  ['Cancel', 204, 'closed', 0],
])('"%s" in the payment stand-in, status %i: %s', async (button, status, result, requestCount) => {
  // The body is null because a Response with status 204 may not have one.
  const send = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, { status }));
  const keys = { publishableKey: 'pk', customer: 'cus', ephemeralKey: 'ek', paymentIntent: 'pi' };
  const billing = { name: 'Léa Martin', country: 'FR' };
  await preparePaymentSheet({ ...keys, merchantName: 'Harbour Lane', billing });
  const paying = presentPaymentSheet();
  await press(button);
  expect(await paying).toBe(result);
  // Presenting again without preparing fails, and the count below shows that it sends no further
  // request.
  expect(await presentPaymentSheet()).toBe('failed');
  expect(send).toHaveBeenCalledTimes(requestCount);
});
