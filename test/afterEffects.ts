/** React runs the effects of a render in a message task, which a timer can overtake. */
export const afterEffects = (): Promise<void> =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => resolve();
    port2.postMessage(null);
  });
