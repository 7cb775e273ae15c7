import type { Browser, Page } from '@playwright/test';
import type { DemoClub } from '../demo/club.ts';
import { fillStorage } from '../e2e/storeSession.ts';

/** The built app beside its demo club, and a browser to open it in. */
export type Stage = { browser: Browser; address: string; club: DemoClub };

/** A page of a phone's size with nothing cached, on a device that holds `stored`. */
export async function newPhone(browser: Browser, stored: [string, string][] = []): Promise<Page> {
  const page = await browser.newPage({
    viewport: { width: 412, height: 860 },
    locale: 'en-GB',
    hasTouch: true,
    isMobile: true,
  });
  await page.addInitScript(fillStorage, stored);
  return page;
}

/** Waits until nothing has been loaded for half a second, and the page has nothing left to do. */
export async function waitForRest(page: Page): Promise<void> {
  await page.evaluate(async () => {
    let isBusy = true;
    const observer = new PerformanceObserver(() => {
      isBusy = true;
    });
    observer.observe({ entryTypes: ['resource', 'longtask'] });
    while (isBusy) {
      isBusy = false;
      await new Promise((resolve) => setTimeout(resolve, 500));
      await new Promise((resolve) => requestIdleCallback(resolve));
    }
    observer.disconnect();
  });
}

/** Brings a signed-in member's page to the home at rest. */
export async function openHome(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await waitForRest(page);
}
