/**
 * Works in two passes over the text of the visible elements. First each line of text becomes a
 * box, which the edges of its surroundings shrink; a line that loses too much on the way is
 * reported as cut, and one with nothing left drops out. Then the boxes that remain are compared in
 * pairs, and two that meet are reported if both can be seen at that point. Both passes add to one
 * list of faults, and a temporary style serves the second.
 */
export type TextFault = { rule: 'text-overlap' | 'text-cut'; where: string };

/**
 * Finds texts that lie over each other, and texts that are cut without an ellipsis. Runs in the
 * page, and so can use nothing around it.
 */
export function findTextFaults(): TextFault[] {
  type Line = { element: Element; text: string; box: DOMRect };
  const isReadable = (text: string) => /[\p{L}\d]/u.test(text);

  const elements = [...document.querySelectorAll('body *')].filter(
    (element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[inert], script, noscript, style, svg'),
  );
  const canvas = document.createElement('canvas').getContext('2d');
  // The text of a field is no child node with rectangles of its own, so its box is worked out from
  // the measured width, the padding and the alignment.
  const getFieldLine = (field: HTMLInputElement): Line[] => {
    const text = field.value || field.placeholder;
    const { font, textAlign, paddingLeft, paddingRight } = getComputedStyle(field);
    if (!canvas || !isReadable(text) || field.type === 'range') return [];
    canvas.font = font;
    const { left, right, top, height } = field.getBoundingClientRect();
    const [start, end] = [
      left + Number.parseFloat(paddingLeft),
      right - Number.parseFloat(paddingRight),
    ];
    const width = Math.min(canvas.measureText(text).width, end - start);
    const shift = { center: 0.5, right: 1, end: 1 }[textAlign] ?? 0;
    const size = Math.min(Number.parseFloat(/([\d.]+)px/.exec(font)?.[1] ?? '16') * 1.2, height);
    // With content from 10 to 210 and a text 50 wide, centred text starts at 10 + 0.5 * 150 = 85,
    // right-aligned text at 160.
    const x = start + shift * (end - start - width);
    return [{ element: field, text, box: new DOMRect(x, top + (height - size) / 2, width, size) }];
  };
  const getLines = (element: Element): Line[] => {
    if (element instanceof HTMLInputElement) return getFieldLine(element);
    return [...element.childNodes].flatMap((node) => {
      if (!(node instanceof Text) || !isReadable(node.data)) return [];
      const range = document.createRange();
      range.selectNodeContents(node);
      // A wrapped text gives a box for each of its lines, all with the whole text as their label.
      return [...range.getClientRects()].map((box) => ({ element, text: node.data, box }));
    });
  };

  const faults: TextFault[] = [];
  /** What is left of a line between the edges of all that surrounds it. */
  const clip = (line: Line): Line[] => {
    let { left, right, top, bottom } = line.box;
    let isCut = false;
    // The walk starts at the element itself, since its own overflow may cut its text.
    for (let outer: Element | null = line.element; outer; outer = outer.parentElement) {
      const { overflowX, overflowY, textOverflow, webkitLineClamp, position } =
        getComputedStyle(outer);
      const edge =
        outer === document.body
          ? new DOMRect(0, 0, innerWidth, innerHeight)
          : outer.getBoundingClientRect();
      const isClipping = overflowX !== 'visible' || outer === document.body;
      if (isClipping) {
        const hasEllipsis = textOverflow === 'ellipsis' || webkitLineClamp !== 'none';
        // Negative where the line lies inside. A line from 100 to 120 under an edge at 112 loses
        // 8, more than 30% of its 20, and is cut; at 115 it would pass.
        const lost = {
          x: Math.max(edge.left - left, right - edge.right),
          y: Math.max(edge.top - top, bottom - edge.bottom),
        };
        // Line boxes are higher than their letters.
        isCut ||=
          !hasEllipsis &&
          ((overflowX === 'hidden' && lost.x > 2) ||
            (overflowY === 'hidden' && lost.y > 0.3 * (bottom - top)));
        [left, right] = [Math.max(left, edge.left), Math.min(right, edge.right)];
        [top, bottom] = [Math.max(top, edge.top), Math.min(bottom, edge.bottom)];
        // Leaves before the report below, so a line that is wholly out of sight is no fault.
        if (right - left < 1 || bottom - top < 1) return [];
      }
      if (position === 'fixed') break;
    }
    if (isCut) faults.push({ rule: 'text-cut', where: line.text });
    return [{ ...line, box: new DOMRect(left, top, right - left, bottom - top) }];
  };
  const lines = elements.flatMap(getLines).flatMap(clip);

  // What lets presses through is drawn all the same. The app's own styles are important ones too.
  const style = document.head.appendChild(document.createElement('style'));
  // `elementsFromPoint` passes over elements without pointer events. The doubled `:root` outweighs
  // important rules of lower specificity.
  style.textContent = ':root:root * { pointer-events: auto !important }';
  const isOpaque = (element: Element) => {
    const { backgroundColor, backgroundImage, opacity } = getComputedStyle(element);
    // A colour without alpha, such as `rgb(1, 2, 3)`, does not match and counts as 1.
    const alpha = /^rgba\(.*, ([\d.]+)\)$/.exec(backgroundColor)?.[1] ?? '1';
    const isPicture = element.matches('img, video, canvas, iframe') || backgroundImage !== 'none';
    return isPicture || Number(alpha) * Number(opacity) > 0.8;
  };
  const isSeen = ({ element }: Line, x: number, y: number) => {
    const pile = document.elementsFromPoint(x, y);
    const depth = pile.indexOf(element);
    // The pile starts at the front. Only what lies before the element can hide it, not its own
    // background.
    return depth >= 0 && !pile.slice(0, depth).some(isOpaque);
  };
  lines.forEach((one, place) => {
    for (const other of lines.slice(place + 1)) {
      if (one.element === other.element) continue;
      const left = Math.max(one.box.left, other.box.left);
      const right = Math.min(one.box.right, other.box.right);
      // The letters stand in the middle of their line.
      const top = Math.max(one.box.top + one.box.height / 4, other.box.top + other.box.height / 4);
      const bottom = Math.min(
        one.box.bottom - one.box.height / 4,
        other.box.bottom - other.box.height / 4,
      );
      if (right - left < 2 || bottom - top < 2) continue;
      const [x, y] = [(left + right) / 2, (top + bottom) / 2];
      if (isSeen(one, x, y) && isSeen(other, x, y))
        faults.push({ rule: 'text-overlap', where: `${one.text}" and "${other.text}` });
    }
  });
  // Must go before the return, or the page would keep taking presses where it lets them through.
  style.remove();
  return faults;
}
