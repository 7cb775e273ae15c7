import type { ReadPair } from '@/app/loading/pending';
import {
  type ShopCommand,
  type ShopCommandState,
  shopCommandGet,
} from '@/stores/shop/shopCommandApi';

const refreshTime = 1000;
const finalStates: ShopCommandState[] = ['Paid', 'Delivered', 'Canceled'];

/** Polls an order until it is settled, through failed requests too. Never settles once cancelled. */
export function followCommand(id: string): ReadPair<ShopCommand> {
  let isCancelled = false;
  let stop = () => {};

  const settled = new Promise<ShopCommand>((resolve) => {
    const poll = async () => {
      const [response, request] = shopCommandGet(id);
      stop = () => request.abort();
      const command = await response.catch(() => undefined);
      if (isCancelled) return;
      if (command && finalStates.includes(command.state)) return resolve(command);
      const timer = setTimeout(poll, refreshTime);
      stop = () => clearTimeout(timer);
    };
    void poll();
  });

  const cancel = () => {
    isCancelled = true;
    stop();
  };
  return [settled, { cancel }];
}

/** Whether the host name of `baseURL` stands anywhere in `address`. The port does not count. */
export function namesServer(address: string, baseURL: string): boolean {
  const hostName = baseURL.split('/')[2]?.replace(/:\d+$/, '');
  return Boolean(hostName) && address.toLowerCase().includes(hostName.toLowerCase());
}
