import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { encodeQR } from 'qr';
import { exerciseRows } from './library.ts';

const machineRows = exerciseRows.filter((row) => row.machine);

const page = (title: string, content: unknown) => html`<!doctype html>
  <html lang="en">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <body style="font: 18px/1.6 system-ui; max-width: 22em; margin: 2em auto; padding: 0 1em">
      <h1>${title}</h1>
      ${content}
    </body>
  </html>`;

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
      const row = machineRows.find(({ machine }) => String(machine) === c.req.param('number'));
      if (!row) return c.notFound();
      const code = raw(encodeQR(String(row.machine), 'svg', { border: 4 }));
      const label = html`${code}<p><a href="/machines">All machines</a></p>`;
      return c.html(page(`${row.machine} · ${row.en[0]}`, label));
    });
