import { type ESTree, parseSync, Visitor } from 'vite';
import { compile, isForCompiler } from '../reactCompiler.ts';
import { checkForHermes } from './hermes.ts';
import { checkImport } from './layers.ts';

/** What is wrong with a file of `src/`, each finding as "file:line: reason". */
export async function checkFile(file: string, code: string, packages: string[]): Promise<string[]> {
  const findings: string[] = [];
  const report = ({ start }: ESTree.Node, reason: string | undefined) => {
    if (reason) findings.push(`${file}:${code.slice(0, start).split('\n').length}: ${reason}`);
  };
  const onImport = ({ source }: { source: ESTree.Node | null }) => {
    if (source?.type === 'Literal')
      report(source, checkImport(file, String(source.value), packages));
  };
  const runsOnPhone = !/\.(web|test)\.tsx?$/.test(file);
  const onExpression = (node: ESTree.Node) => runsOnPhone && report(node, checkForHermes(node));

  new Visitor({
    ImportDeclaration: onImport,
    ImportExpression: onImport,
    TSImportType: onImport,
    ExportAllDeclaration: onImport,
    ExportNamedDeclaration: onImport,
    Literal: onExpression,
    MemberExpression: onExpression,
    NewExpression: onExpression,
    CallExpression(call) {
      const isRequire = call.callee.type === 'Identifier' && call.callee.name === 'require';
      if (isRequire) onImport({ source: call.arguments[0] });
      onExpression(call);
    },
  }).visit(parseSync(file, code).program);

  const { skipped = [] } = isForCompiler(file, code) ? await compile(file, code) : {};
  for (const { line, reason } of skipped)
    findings.push(`${file}:${line}: the React Compiler skips this function: ${reason}`);
  return [...new Set(findings)];
}
