import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import type axeCore from 'axe-core';
import { findTextFaults } from './findTextFaults.ts';
import { readScreen } from './inPage.ts';
import type { ColorPair } from './palettePairs.ts';

declare const axe: typeof axeCore;

const axeSource = readFileSync(
  createRequire(import.meta.url).resolve('axe-core/axe.min.js'),
  'utf8',
);
const brokenText = /\b(undefined|NaN|Invalid Date)\b|^null$|§|\[object /;
// It joins the lines of a row without a blank, and then misses those words in the row's label.
const unfitRules = ['label-content-name-mismatch'];

/** Runs in the page. */
async function runAxe(skipped: string[]) {
  // Under an empty layer, such as that of the toasts, axe judges no contrast at all.
  const isEmpty = (element: Element): boolean => {
    const { pointerEvents, backgroundColor, backgroundImage } = getComputedStyle(element);
    const isClear = backgroundColor === 'rgba(0, 0, 0, 0)' && backgroundImage === 'none';
    const isBare = element.localName === 'div' && !element.textContent;
    return isBare && isClear && pointerEvents === 'none' && [...element.children].every(isEmpty);
  };
  const layers = [...document.querySelectorAll('div')]
    .filter((layer) => getComputedStyle(layer).position === 'absolute' && isEmpty(layer))
    .map((layer) => ({ layer, display: layer.style.display }));
  for (const { layer } of layers) layer.style.display = 'none';

  const { violations } = await axe.run(document, {
    // The other rules are advice for documents: landmarks, one main heading.
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
    rules: Object.fromEntries(skipped.map((rule) => [rule, { enabled: false }])),
    resultTypes: ['violations'],
    iframes: false,
    selectors: false,
    elementRef: true,
    preload: false,
  });
  for (const { layer, display } of layers) layer.style.display = display;

  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ element, any, all, none }) => ({
      rule: id,
      where:
        element?.textContent?.slice(0, 60) ||
        element?.outerHTML.replace(/ (class|style)=".*?"/g, '').slice(0, 160),
      why: [...any, ...all, ...none][0]?.message,
      colors: id === 'color-contrast' ? (any[0]?.data as ColorPair) : undefined,
    })),
  );
}

const textFaults = {
  'text-overlap': 'these texts lie over each other',
  'text-cut': 'this text is cut without an ellipsis',
};

/** What is wrong with the screen in front: faults of its texts, and the findings of axe-core. */
export async function inspect(
  page: Page,
  skippedRules: string[],
  isExcepted: (colors: ColorPair) => boolean,
): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(`${axeSource};undefined`);
  const texts = await page.evaluate(readScreen);
  const faults = await page.evaluate(findTextFaults);
  const skippedOfAxe = skippedRules.filter((rule) => !(rule in textFaults));
  const findings = await page.evaluate(runAxe, [...unfitRules, ...skippedOfAxe]);
  return [
    ...texts.filter((text) => brokenText.test(text)).map((text) => `broken text: "${text}"`),
    ...faults
      .filter(({ rule }) => !skippedRules.includes(rule))
      .map(({ rule, where }) => `${rule} at "${where}": ${textFaults[rule]}`),
    ...findings
      .filter(({ colors }) => !(colors && isExcepted(colors)))
      .map(({ rule, where, why }) => `${rule} at "${where}": ${why}`),
  ];
}
