// npm start: the app in a browser, with a living demo club behind it.
import { describeMembers } from '../demo/data/members.ts';
import { startServer } from '../demo/server.ts';
import { buildWeb, webRoot } from './buildWeb.ts';
import { getSessionKey } from './sessionKey.ts';

const port = Number(process.env.PORT ?? 4000);

// The build comes first because the server hands out the files in `webRoot`. When it fails, no
// server is started.
if (!(await buildWeb())) {
  console.error('The browser version could not be built. What went wrong stands above.');
  process.exit(1);
}
// A server that cannot start, for instance because its port is taken, ends in one message instead
// of a stack trace.
try {
  const { address } = await startServer({ port, webRoot, sessionKey: getSessionKey() });
  console.log(`\nThe app is ready: ${address}/?language=en-GB`);
  console.log(`In your browser's language, or else in French: ${address}`);
  console.log(`\n${describeMembers()}\n\nCtrl-C stops it.\n`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
