// npm run gallery: every component of the kits in its states, for the people who build the app.
import { join } from 'node:path';
import { createServer } from 'vite';
import { root } from './run.ts';

const { PORT } = process.env;
const server = await createServer({
  configFile: join(root, 'gallery/vite.config.ts'),
  logLevel: 'warn',
  // Without a wish the next free port will do.
  server: PORT ? { port: Number(PORT), strictPort: true } : {},
});
try {
  await server.listen();
  console.log(`The gallery is open: ${server.resolvedUrls?.local[0]}\n\nCtrl-C closes it.\n`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
