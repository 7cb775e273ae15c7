import { globSync } from 'node:fs';
import { basename } from 'node:path';
import { listViews, type View } from './View.ts';

/** React's own record of a component or a view. */
type Fiber = { type: unknown; return: Fiber | null };

/** The names of the components that have rendered these views. */
export function listComponents(views: View[]): string[] {
  const fibers = new Set<Fiber>();
  for (const { handle } of listViews(views)) {
    let fiber = handle as Fiber | null;
    for (; fiber && !fibers.has(fiber); fiber = fiber.return) fibers.add(fiber);
  }
  return [...fibers].flatMap(({ type }) => (typeof type === 'function' ? type.name : []));
}

/** No round can reach these: one goes by before the first stop, the other follows a crash. */
const unreachable = ['SplashScreen', 'CrashScreen'];

/** The screens of the app, by the names of their files. */
export const listScreens = (root: string): string[] =>
  globSync('src/{features,shell}/**/*Screen.tsx', { cwd: root })
    .map((file) => basename(file, '.tsx'))
    .filter((name) => !unreachable.includes(name));
