/*
 * Empties the folder, saves each picture there under its name, then lays the pictures out in a
 * blank browser page, one sheet at a time, and takes a screenshot of each grid.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from '@playwright/test';

export type Picture = { name: string; png: Buffer };

const columns = 4;
/**
 * Two rows of four: nine pictures give a full sheet and a second one with a single picture.
 */
const picturesOnSheet = 2 * columns;

/** Writes the pictures into `folder`, and contact sheets of them. Returns the sheets' paths. */
export async function paintSheets(
  browser: Browser,
  folder: string,
  pictures: Picture[],
): Promise<string[]> {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  // The folder is new and has no subfolders, so a name with a slash would fail here.
  for (const { name, png } of pictures) writeFileSync(join(folder, `${name}.png`), png);

  const page = await browser.newPage({ viewport: { width: 2400, height: 2000 } });
  const paths: string[] = [];
  for (let start = 0; start < pictures.length; start += picturesOnSheet) {
    const figures = pictures
      .slice(start, start + picturesOnSheet)
      .map(
        ({ name, png }) =>
          `<p>${name}<br><img src="data:image/png;base64,${png.toString('base64')}">`,
      );
    // The pictures are embedded as data, so the page needs no files.
    await page.setContent(`<style>
      main { display: inline-grid; grid-template-columns: repeat(${columns}, auto); background: #789 }
      p { margin: 6px; font: 16px/24px sans-serif; color: white }
    </style><main>${figures.join('')}</main>`);
    const path = join(folder, `sheet-${paths.length + 1}.png`);
    await page.locator('main').screenshot({ path });
    paths.push(path);
  }
  await page.close();
  return paths;
}
