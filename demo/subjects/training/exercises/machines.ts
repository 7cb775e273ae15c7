/*
 * Serves a list of the exercises that have a machine number, and for a single number a page with
 * that number as a QR code. Both routes read the same rows, which are filtered once when the
 * module loads.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { encodeQR } from 'qr';
import { page } from '../../../http/page.ts';
import { exerciseRows } from './library.ts';

const machineRows = exerciseRows.filter((row) => row.machine);

/** The labels on the machines, to be scanned with the app. All clubs number them alike. */
export const machines = () =>
  new Hono()
    .get('/', (c) => {
      const items = machineRows.map(
        ({ machine, en }) =>
          html`<li value="${machine}"><a href="/machines/${machine}">${en[0]}</a></li>`,
      );
      return c.html(page('Machines', html`<ol>${items}</ol>`));
    })
    .get('/:number', (c) => {
      // Compared as text, so `/machines/07` does not find machine 7 and ends in a 404.
      const row = machineRows.find(({ machine }) => String(machine) === c.req.param('number'));
      if (!row) return c.notFound();
      const code = raw(encodeQR(String(row.machine), 'svg', { border: 4 }));
      const label = html`<div style="max-width: 20rem; background: white">${code}</div><p><a href="/machines">All machines</a></p>`;
      return c.html(page(`${row.machine} · ${row.en[0]}`, label));
    });
