/*
 * Renders one entry of the dish table as an SVG with the table, a napkin and the filled vessel.
 * The layers run first and ask the cook to lay pieces, which notes each food and returns
 * references to it. Only then are the definitions written, so a food is defined once however often
 * it lies there, and unused foods are left out.
 */
import { createRandom } from '../../kit/random.ts';
import { faded, gradient, group, mix, rect, shape, stroke, svg } from '../svg.ts';
import { tints } from '../tints.ts';
import { type Dish, type DishName, dishes } from './dishes.ts';
import { type Food, type FoodName, foods } from './foods.ts';
import { type Cook, heap } from './layers.ts';
import { vessels } from './vessels.ts';

const width = 720;
const height = 600;

/** Laid over a flat shape, it makes the shape look round. */
const roundness =
  '<radialGradient id="round" cx="0.45" cy="0.42" r="0.62"><stop offset="0" stop-color="#fff" stop-opacity="0.16"/><stop offset="0.6" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#4a2208" stop-opacity="0.2"/></radialGradient>';

/**
 * The shadow has an id of its own because it is placed apart from the piece. The roundness goes on
 * last, so it shades the details too.
 */
function define(name: FoodName): string {
  const [outline, color, details = '']: Food = foods[name];
  return `<path id="${name}-shadow" d="${outline}" fill="#2a1406" fill-opacity="0.26"/><g id="${name}">${shape(outline, color)}${details}${shape(outline, 'url(#round)')}</g>`;
}

function drawTable(color: string): string {
  const stripes = [-150, -132, 132, 150].map((x) => `M${x}-190V190`).join('');
  const napkin =
    faded(0.2, rect(-174, -184, 360, 384, '#0d0704', 8)) +
    rect(-180, -192, 360, 384, mix(color, '#fff6ea', 0.72), 8) +
    faded(0.6, stroke(stripes, 6, color));
  const planks = [-210, -70, 70, 210].map((y) => `M${-width / 2} ${y}h${width}`).join('');
  return (
    rect(-width / 2, -height / 2, width, height, 'url(#table)') +
    faded(0.14, stroke(planks, 3, '#0d0704')) +
    group('translate(-165 175) rotate(-24)', napkin)
  );
}

/** A dish on a table, seen from above. It survives a square crop and one of 3 by 2. */
export function drawDish(name: DishName): string {
  const [tint, vessel, ...layers]: Dish = dishes[name];
  const used = new Set<FoodName>();
  const cook: Cook = {
    random: createRandom('dish', name),
    // Scaling and turning come before the move, so the shadow falls 2 to the right and 4 down
    // whatever the turn.
    lay(food, x, y, turn, scale = 1) {
      used.add(food);
      const use = (id: string, drop: number) =>
        `<use xlink:href="#${id}" transform="translate(${x + drop / 2} ${y + drop}) rotate(${turn}) scale(${scale})"/>`;
      return use(`${food}-shadow`, 4) + use(food, 0);
    },
  };

  const color = tints[tint];
  // Herbs beside the plate. They take the first random numbers, so another count here rearranges
  // the food of each dish.
  const strayHerbs = heap(['herb'], [285, -165, 46], 4, 1.5);
  const scene = [
    drawTable(color),
    strayHerbs(cook),
    vessels[vessel],
    ...layers.map((layer) => layer(cook)),
  ].join('');
  // Darker at the top, where a white back arrow stands.
  const table = gradient('table', mix(color, '#12121f', 0.42), mix(color, '#12121f', 0.12));
  // `used` is complete only once `scene` has been built, so the definitions have to be made here,
  // not earlier.
  return svg(
    width,
    height,
    `<defs>${table}${roundness}${[...used].map(define).join('')}</defs>${group(`translate(${width / 2} ${height / 2})`, scene)}`,
  );
}
