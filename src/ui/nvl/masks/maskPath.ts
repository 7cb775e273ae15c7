type MaskOrientation = 'top' | 'right' | 'bottom' | 'left';

export type MaskShape = {
  orientation: MaskOrientation;
  radius: number;
  /** The insets of the left and the right corner. */
  padding: readonly (number | undefined)[];
  /** The width that the corners span, from the left one. */
  cropWidth?: number;
};

/** The outline of two corners: what a square has outside the quarter circle in it. */
export function maskPath(
  { orientation, radius, padding: [left = 0, rightInset = 0], cropWidth }: MaskShape,
  { width, height }: { width: number; height: number },
): string {
  const right = left + (cropWidth ?? width - left) - rightInset;
  // `dx` and `dy` lead from the corner's point along its two edges.
  const corner = (x: number, y: number, dx: number, dy: number) =>
    `M${x} ${y}h${dx}A${radius} ${radius} 0 0 ${dx * dy > 0 ? 0 : 1} ${x} ${y + dy}Z`;
  const topLeft = corner(left, 0, radius, radius);
  const topRight = corner(right, 0, -radius, radius);
  const bottomLeft = corner(left, height, radius, -radius);
  const bottomRight = corner(right, height, -radius, -radius);
  return {
    top: topLeft + topRight,
    right: topRight + bottomRight,
    bottom: bottomLeft + bottomRight,
    left: topLeft + bottomLeft,
  }[orientation];
}
