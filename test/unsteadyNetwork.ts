import type { Server } from './connectTo';

/** `lost` requests never reach the server; `unanswered` ones do, but their response is lost. */
export type Fate = 'answered' | 'lost' | 'unanswered';

/** `server` behind a network whose `decide` sets each request's fate, and may take its time. */
export function unsteadyNetwork(server: Server) {
  const network = {
    decide: (_request: Request): Fate | Promise<Fate> => 'answered',
    async fetch(request: Request): Promise<Response> {
      const fate = await network.decide(request);
      const response = fate === 'lost' ? undefined : await server.fetch(request);
      if (!response || fate === 'unanswered') throw new TypeError('Failed to fetch');
      return response;
    },
    /** Holds every request back until the returned function is called. */
    stall(): () => void {
      const { promise, resolve } = Promise.withResolvers<Fate>();
      network.decide = () => promise;
      return () => resolve('answered');
    },
  };
  return network;
}
