/** What is read here of a node in React's own tree. */
type Fiber = {
  type: unknown;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: unknown;
  memoizedState: unknown;
  stateNode: { current: Fiber };
};

function* descend(fiber: Fiber): Generator<Fiber> {
  yield fiber;
  for (let child = fiber.child; child; child = child.sibling) yield* descend(child);
}

function findRoot(element: Element): Fiber {
  const [, found] = Object.entries(element).find(([key]) => key.startsWith('__reactFiber')) ?? [];
  let fiber: Fiber = found;
  while (fiber.return) fiber = fiber.return;
  return fiber.stateNode.current;
}

/**
 * Watches the mounted instances of a component in the app that holds `element`. The returned
 * function lists the props of those that have rendered since, or in which something has.
 */
export function watchRenders<Props>(element: Element, component: (props: Props) => unknown) {
  const findInstances = () => [...descend(findRoot(element))].filter((f) => f.type === component);
  // A render leaves a node with new props or a new list of hooks.
  const tracesOf = (instance: Fiber) =>
    [...descend(instance)].flatMap((fiber) => [fiber.memoizedProps, fiber.memoizedState]);
  const before = new Set(findInstances().flatMap(tracesOf));

  return (): Props[] =>
    findInstances()
      .filter((instance) => tracesOf(instance).some((trace) => !before.has(trace)))
      .map((instance) => instance.memoizedProps as Props);
}
