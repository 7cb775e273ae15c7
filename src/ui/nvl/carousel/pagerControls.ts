export type PagerControls = {
  /** The member has taken hold of the pager. */
  onTouch: () => void;
  /** Scrolls to the next or the previous page. */
  turnBy: (step: 1 | -1) => void;
};
