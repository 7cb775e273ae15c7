const timeoutInMs = 1000;

/** Runs a task once the app is at rest. Tasks keep their order. */
export function runAfterInteractions(task: () => void): void {
  const tellsWhenIdle = 'requestIdleCallback' in globalThis; // not every browser does
  if (tellsWhenIdle) requestIdleCallback(task, { timeout: timeoutInMs });
  else setTimeout(task, 0);
}
