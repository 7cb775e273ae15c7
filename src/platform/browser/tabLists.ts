const isChosen = (tab: HTMLElement) => tab.ariaSelected === 'true';

const findTabs = (list: Element) => [
  ...list.querySelectorAll<HTMLElement>('[role=tab]:not([aria-disabled=true])'),
];

/** Before the Tab key moves on, each list becomes one stop: the tab with the focus, or the chosen one. */
export function prepareTabStops({ key }: KeyboardEvent): void {
  if (key !== 'Tab') return;
  for (const list of document.querySelectorAll('[role=tablist]')) {
    const tabs = findTabs(list);
    const stop = tabs.find((tab) => tab.matches(':focus')) ?? tabs.find(isChosen) ?? tabs[0];
    for (const tab of tabs) tab.tabIndex = tab === stop ? 0 : -1;
  }
}

/** The arrow keys move between the tabs of a list. Enter and the space bar choose one. */
export function moveBetweenTabs(event: KeyboardEvent): void {
  const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
  const { target } = event;
  if (!step || !(target instanceof HTMLElement) || target.role !== 'tab') return;
  const list = target.closest('[role=tablist]');
  if (!list) return;
  event.preventDefault(); // Otherwise the list would scroll.
  const tabs = findTabs(list);
  tabs[tabs.indexOf(target) + step]?.focus();
}
