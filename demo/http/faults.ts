/** What can go wrong between a phone and its club. Every field may be changed at any time. */
export type Faults = {
  /** How long each response takes. */
  latencyInMs: number;
  /** Nobody responds. */
  offline: boolean;
  /** Somebody else responds, as in a hotel's network. */
  garbled: boolean;
  /** Older apps are told to update. */
  acceptedVersion: string;
};

const portalPage = () =>
  new Response('<!doctype html><title>Welcome</title>Please accept our terms.', {
    headers: { 'Content-Type': 'text/html', 'Access-Control-Allow-Origin': '*' },
  });

export async function throughFaults(
  { latencyInMs, offline, garbled }: Faults,
  answer: () => Response | Promise<Response>,
): Promise<Response> {
  if (latencyInMs > 0) await new Promise((resolve) => setTimeout(resolve, latencyInMs));
  if (offline) throw new TypeError('Failed to fetch');
  return garbled ? portalPage() : answer();
}
