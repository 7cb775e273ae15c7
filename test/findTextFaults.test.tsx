import { expect, onTestFinished, test } from 'vitest';
import { findTextFaults } from '../e2e/touring/findTextFaults';

const box =
  'position: absolute; left: 20px; top: 20px; width: 90px; height: 20px; font: 16px/20px Arial';
const field = `<input value="12" style="${box}; padding: 0; border: 0; text-align: center">`;
const unit = (style = '') =>
  `<div style="${box}; pointer-events: none; ${style}">repeticiones</div>`;
const long = 'An evening class of two hours';

test.each([
  ['a unit over the number of its field', field + unit(), ['text-overlap']],
  ['a unit beside it', field + unit('left: 120px'), []],
  ['a bar with a colour of its own over a text', `${unit()}${unit('background: white')}`, []],
  [
    'a bar that lets presses through',
    `${unit()}<div class="bar" style="${box}"></div>${unit()}`,
    [],
  ],
  ['a screen behind', `<div inert>${unit()}</div>${unit()}`, []],
  ['lines close to each other', unit() + unit('top: 35px'), []],
  [
    'a text that its box cuts',
    unit('overflow: hidden; white-space: nowrap; width: 40px'),
    ['text-cut'],
  ],
  [
    'half a line',
    `<div style="${box}; height: 30px; overflow: hidden">${long}</div>`,
    ['text-cut'],
  ],
  [
    'an ellipsis',
    unit('overflow: hidden; white-space: nowrap; width: 40px; text-overflow: ellipsis'),
    [],
  ],
  ['a list to scroll', `<div style="${box}; overflow: auto">${long}</div>`, []],
])('the tour judges %s', (_, html, rules) => {
  const page = document.body.appendChild(document.createElement('div'));
  onTestFinished(() => page.remove());
  page.innerHTML = `<style>.bar { pointer-events: none !important; background: white }</style>${html}`;
  expect(findTextFaults().map(({ rule }) => rule)).toEqual(rules);
});
