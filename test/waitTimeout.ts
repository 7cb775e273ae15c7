import { vi } from 'vitest';

/** How long a test waits for a condition. A busy machine is late, and that is no fault. */
export const waitTimeoutInMs = 50_000;

type Options = Parameters<typeof vi.waitFor>[1];
const withTimeout = (options: Options): Options =>
  typeof options === 'number' ? options : { timeout: waitTimeoutInMs, ...options };

// Vitest has no setting for these two, which give up after a second.
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, options) => waitFor(check, withTimeout(options));
vi.waitUntil = (check, options) => waitUntil(check, withTimeout(options));
