// npm run dev: the app with hot reload, and a demo club that restarts when its files change.
import { start } from './run.ts';
import { getSessionKey } from './sessionKey.ts';

const port = process.env.PORT ?? '4000';
const club = start('node', ['--watch', 'demo/server.ts', '--api-only', '--controls'], {
  env: { PORT: port, DEMO_SESSION_KEY: getSessionKey() },
});
const app = start('expo', ['start', '--web', '--localhost'], {
  env: {
    EXPO_PUBLIC_BASE_URL: `http://localhost:${port}/`,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  },
});

const stop = () => {
  club.kill();
  app.kill();
};
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop);
club.on('exit', stop);
app.on('exit', stop);
