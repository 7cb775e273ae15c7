import { expect, test } from 'vitest';
import { checkFile } from './checkFile.ts';

const packages = ['expo-camera', 'expo-image', 'react'];
const withFinally = (directive = '') => `export function Save({ save }) { ${directive}
  const press = async () => { try { await save(); } finally { done(); } };
  return <Button onPress={press} />;
}`;

test.each([
  ['ui/pvl/a.ts', "import type { A } from '@/stores/a'", 'stores lies above ui/pvl'],
  ['ui/shared/a/b.ts', "export { a } from '../../pvl/a'", 'ui/pvl lies above ui/shared'],
  ['app/a.ts', "import('@/shell/App')", 'shell lies above app'],
  ['ui/a.ts', "import 'react'", 'no layer'],
  ['features/shop/a.ts', "import '../planning/a'", 'features reach each other'],
  ['features/shop/a.ts', "require('expo-camera/next')", 'only platform/'],
  ['stores/a.ts', "import 'zod'", 'zod is not among'],
  ['stores/a.ts', "import '@demo/club'", 'only src/ and assets/'],
  ['stores/a.ts', 'list?.toSorted()', 'lacks toSorted'],
  ['stores/a.ts', 'new Intl.ListFormat()', 'lacks ListFormat'],
  ['stores/a.ts', '/a/v', 'v flag'],
  ['stores/a.ts', "new RegExp(text, 'gv')", 'v flag'],
  ['stores/a.ts', "new Date('March 1, 2026')", 'ISO dates'],
  ['features/shop/Save.tsx', withFinally(), 'React Compiler skips'],
])('%s may not hold %s', async (file, code, reason) => {
  expect(await checkFile(`src/${file}`, code, packages)).toEqual([expect.stringContaining(reason)]);
});

test.each([
  ['features/shop/a.ts', "import '../shared/a'; import '@/stores/a'; import 'expo-image'"],
  ['features/home/a.ts', "import '@/features/shop/a'"],
  ['platform/a.web.ts', "import 'expo-camera'; list.toSorted()"],
  ['stores/a.test.ts', "import '@demo/club'; import 'vitest'"],
  ['stores/a.ts', "new Date('2026-03-01T10:00:00Z'); html.escape(); Object.groupBy(a, b)"],
  ['features/shop/Save.tsx', withFinally("'use no memo';")],
])('%s may hold %s', async (file, code) => {
  expect(await checkFile(`src/${file}`, code, packages)).toEqual([]);
});
