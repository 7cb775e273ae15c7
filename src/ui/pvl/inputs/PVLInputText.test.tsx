/*
 * Checks `PVLInputText` in a real browser, from the caret while typing to the colours, attributes
 * and heights that the browser computes. A small caller that rewrites each typed text stands in
 * for forms that trim, change case or group digits. The other tests render the field directly and
 * read its DOM element, which they find by its label.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { describe, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { getCurrentPalette } from '@/ui/theme/PVLThemeProvider';
import { PVLInputText } from './PVLInputText';

type Props = ComponentProps<typeof PVLInputText>;

const findField = () => screen.findByLabelText<HTMLInputElement>('Field');

describe('a caller that rewrites the text while the member types', () => {
  // Kept outside the component so that a test can compare what the caller holds with what the
  // field shows. Each render sets it again.
  let held = '';
  function Rewriting({ rewrite, ...input }: Props & { rewrite: (text: string) => string }) {
    const [text, setText] = useState('');
    held = text;
    return (
      <PVLInputText
        {...input}
        label="Field"
        value={text}
        onChangeText={(typed) => setText(rewrite(typed))}
      />
    );
  }

  test('swallows no blank between two words', async () => {
    renderInApp(<Rewriting rewrite={(text) => text.trim().toLowerCase()} />);
    const field = await findField();
    await userEvent.type(field, 'Anne Marie ');
    // The caller has already trimmed the last blank, and did the same after "Anne ". Had the field
    // shown that trimmed text at once, the words would have run together as "annemarie".
    expect(held).toBe('anne marie');
    await userEvent.tab();
    // Once the field is left it shows exactly what the caller holds.
    expect(field.value).toBe('anne marie');
  });

  // The digit pattern puts a blank wherever an even number of digits follows, so 124 becomes "1
  // 24" and 1234 becomes " 12 34", with a blank in front too. The text thus changes length around
  // the caret.
  test.each<[string, Props, (text: string) => string, string]>([
    ['an e-mail in lower case', { keyboardType: 'email-address' }, (t) => t.toLowerCase(), 'aXYb'],
    ['capital letters', {}, (text) => text.toUpperCase(), 'axyb'],
    ['spaced digits', {}, (text) => text.replace(/\D/g, '').replace(/(?=(..)+$)/g, ' '), '1234'],
  ])('leaves the caret where it is: %s', async (_, props, rewrite, expected) => {
    renderInApp(<Rewriting {...props} rewrite={rewrite} />);
    const field = await findField();
    // The outer characters go in first, then the middle two between them. A caret that jumped to
    // the end after the third keystroke would turn 1234 into 1243.
    const [first, second, third, last] = expected;
    await userEvent.type(field, `${first}${last}`);
    await userEvent.keyboard(`{ArrowLeft}${second}${third}`);
    // Blanks and case are the caller's doing, so only the order of the characters counts.
    expect(held.replaceAll(' ', '').toLowerCase()).toBe(expected.toLowerCase());
  });
});

test('a refused character leaves the text and the caret', async () => {
  renderInApp(<PVLInputText label="Field" value="12" onChangeText={() => {}} />);
  const field = await findField();
  await userEvent.type(field, '{ArrowLeft}x');
  // The caller ignores the "x", so the text stays "12" and the caret stays between the two digits.
  expect([field.value, field.selectionStart]).toEqual(['12', 1]);
});

test('the border tells focus before success before error', async () => {
  const palette = getCurrentPalette();
  const view = renderInApp(<PVLInputText label="Field" errorMessage="Wrong" />);
  const field = await findField();
  const border = () => getComputedStyle(field.parentElement as HTMLElement).borderColor;
  // Passes a palette colour through another property of the field, so that both sides of a
  // comparison have the browser's own notation.
  const colorOf = (color: string) => {
    field.style.caretColor = color;
    return getComputedStyle(field).caretColor;
  };

  expect(border()).toBe(colorOf(palette.md.alt));
  await userEvent.click(field);
  expect(border()).toBe(colorOf(palette.c1.alt));
  await userEvent.tab();
  expect(border()).toBe(colorOf(palette.md.alt));
  // The error stays set here, which proves that success wins over it.
  view.rerender(<PVLInputText label="Field" errorMessage="Wrong" successMessage="Saved" />);
  expect(border()).toBe(colorOf(palette.ss.on));
});

test('a screen reader finds the message with its field', async () => {
  renderInApp(<PVLInputText label="Field" errorMessage="Wrong" />);
  const field = await findField();
  expect(field.ariaInvalid).toBe('true');
  const message = document.getElementById(field.getAttribute('aria-describedby') ?? '');
  expect(message?.textContent).toBe('Wrong');
});

// Rows with two competing props show that an explicit `autoComplete` or `editable` wins over the
// value derived from `textContentType` or `disabled`.
test.each<[Props, Partial<HTMLInputElement>]>([
  [
    { textContentType: 'emailAddress', keyboardType: 'email-address' },
    { type: 'email', autocomplete: 'email' },
  ],
  [
    { textContentType: 'password', secureTextEntry: true },
    { type: 'password', autocomplete: 'current-password' },
  ],
  [
    { textContentType: 'newPassword', secureTextEntry: true },
    { type: 'password', autocomplete: 'new-password' },
  ],
  [{ textContentType: 'password', autoComplete: 'off' }, { autocomplete: 'off' }],
  [{ disabled: true }, { readOnly: true }],
  [{ disabled: true, editable: true }, { readOnly: false }],
])('%o shows as %o to the browser', async (props, expected) => {
  renderInApp(<PVLInputText label="Field" {...props} />);
  expect(await findField()).toMatchObject(expected);
});

test('a long comment keeps all of its lines in sight', async () => {
  renderInApp(<PVLInputText label="Field" multiline />);
  const field = await findField();
  await userEvent.type(field, 'one{Enter}two{Enter}three{Enter}four{Enter}five');
  // Equal heights mean that no line is scrolled out of view.
  expect(field.scrollHeight).toBe(field.clientHeight);
});

test('an empty multi-line field is as high as its `numberOfLines`', async () => {
  renderInApp(
    <View>
      <PVLInputText label="Field" multiline numberOfLines={6} />
    </View>,
  );
  // At font scale 1 the field asks for 2 * 14 + 6 * 17 = 130, well above the 84 required here.
  expect((await findField()).clientHeight).toBeGreaterThan(6 * 14);
});
