/*
 * Checks in a real browser that HTML is shown as plain texts without running any of its code, and
 * that styles reach nested texts.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLRenderHtml } from './PVLRenderHtml';

test('a text from outside shows its words and runs nothing', async () => {
  const run = "document.title = 'taken over'";
  // Tries four ways to run the same code: an event handler, a script element, a `javascript:`
  // address and a framed document.
  const html = `<h2>Gold</h2><p onclick="${run}">All <b>clubs</b></p><script>${run}</script>
    <a href="javascript:${run}">Terms</a><img src="data:x" onerror="${run}">
    <iframe srcdoc="<script>top.${run}</script>"></iframe>`;
  const { container } = renderInApp(<PVLRenderHtml html={html} contentWidth={300} />);
  await screen.findByRole('heading', { name: 'Gold' });
  await userEvent.click(screen.getByText('Terms'));
  await userEvent.click(screen.getByText('clubs'));
  // The exact text also shows that neither the script's code nor the line breaks between the
  // elements are displayed.
  expect(container.textContent).toBe('GoldAll clubsTerms');
  expect(document.title).not.toBe('taken over');
});

test('colour and alignment pass down through blocks, lists and unknown elements', async () => {
  // "constructor" is an unknown element whose name is also a property of every plain object, so a
  // lookup by tag in such an object would find something by mistake.
  const html = `<constructor style="color: #a00000; text-align: center">
    <ul><li style="font-weight: bold">Sauna</li></ul><p align="right">Towels</p></constructor>`;
  renderInApp(<PVLRenderHtml html={html} contentWidth={300} />);
  const sauna = getComputedStyle(await screen.findByText('Sauna'));
  expect([sauna.color, sauna.textAlign]).toEqual(['rgb(160, 0, 0)', 'center']);
  expect(sauna.fontFamily).toContain('Inter-Bold');
  // The paragraph's own `align` wins over the centring passed down to it.
  expect(getComputedStyle(screen.getByText('Towels')).textAlign).toBe('right');
});
