import { createContext, Script } from 'node:vm';
import { isoDate, missingInHermes } from '../scripts/checks/hermes.ts';
import type { Clock } from './clock.ts';

/** Makes Node's engine as poor as the phone's: what the app can't use there must fail here too. */
const prepare = `
  for (const [owner, names] of Object.entries(${JSON.stringify(missingInHermes)}))
    for (const name of names) delete eval(owner)[name];

  globalThis.RegExp = new Proxy(RegExp, {
    construct(RealRegExp, [pattern, flags], target) {
      if (flags?.includes('v')) throw new SyntaxError('Invalid RegExp: Invalid flags');
      return Reflect.construct(RealRegExp, [pattern, flags], target);
    },
  });

  const onlyIso = (date) => (typeof date === 'string' && !${isoDate}.test(date) ? 'no date' : date);
  globalThis.Date = class extends Date {
    constructor(...parts) {
      if (parts.length > 1) super(...parts);
      else super(parts.length ? onlyIso(parts[0]) : phoneDate());
    }
    static parse(text) { return super.parse(onlyIso(text)); }
    static now() { return phoneDate(); }
  };

  // What the phone throws comes from outside of this engine, and still has to be an error.
  const isInstance = Function.prototype[Symbol.hasInstance];
  Object.defineProperty(Error, Symbol.hasInstance, {
    value(thrown) {
      const isError = Object.prototype.toString.call(thrown) === '[object Error]';
      return isInstance.call(this, thrown) || (this === Error && isError);
    },
  });
`;

export type Engine = ReturnType<typeof createEngine>;

/** A JavaScript engine like the phone's, with the phone's clock. */
export function createEngine(clock: Clock) {
  const context = createContext({ phoneDate: clock.date });
  const evaluate = (code: string, filename = 'phone.js') =>
    new Script(code, { filename }).runInContext(context);
  evaluate(`{${prepare}}`);
  // The engine's own view of it: not every change of `context` itself arrives.
  const global: Record<string, unknown> = evaluate('globalThis');
  Object.assign(global, {
    global,
    atob,
    btoa,
    TextEncoder,
    queueMicrotask: clock.soon,
    setTimeout: clock.after,
    clearTimeout: clock.cancel,
    setInterval: clock.every,
    clearInterval: clock.cancel,
    setImmediate: (run: () => void) => clock.after(run),
    clearImmediate: clock.cancel,
    requestAnimationFrame: (run: (time: number) => void) => clock.after(() => run(clock.now()), 16),
    cancelAnimationFrame: clock.cancel,
    nativePerformanceNow: clock.now,
    // Errors in the log are also reported as exceptions.
    nativeLoggingHook() {},
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
  });
  return { global, evaluate };
}
