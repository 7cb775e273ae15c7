import { isRecord } from '@/app/validation';

export type TemplateProps = Record<string, unknown>;

/** Returns the value in the type that components expect, or undefined when it has another. */
type Reader = (value: unknown) => unknown;

const text: Reader = (value) => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
};

/** Null tells a tile to leave out what it would show by default. */
const textOrNull: Reader = (value) => (value === null ? null : text(value));

const number: Reader = (value) => {
  const read = typeof value === 'string' ? Number.parseFloat(value) : value;
  return Number.isFinite(read) ? read : undefined;
};

const flag: Reader = (value) => (typeof value === 'boolean' ? value : undefined);
const record: Reader = (value) => (isRecord(value) ? value : undefined);

const styleList: Reader = (value) => {
  const styles = [value].flat().filter(isRecord);
  return styles.length > 0 ? styles : undefined;
};

function readFields(value: unknown, readers: Record<string, Reader>): TemplateProps {
  if (!isRecord(value)) return {};
  const fields = Object.entries(readers).map(([name, read]) => [name, read(value[name])]);
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined));
}

const icon: Reader = (value) => {
  const props = readFields(value, {
    name: text,
    size: number,
    color: text,
    themeShade: text,
    themeShadeAlt: text,
    style: styleList,
  });
  return props.name ? props : undefined;
};

const categories: Reader = (value) =>
  Array.isArray(value)
    ? value.map((each) => readFields(each, { name: text, imageUrl: text })).filter((c) => c.name)
    : undefined;

const readers = {
  title: textOrNull,
  subTitle: textOrNull,
  surTitle: text,
  children: text,
  numberOfLines: number,
  iconName: textOrNull,
  iconProps: icon,
  iconThemeShadeAlt: textOrNull,
  themeShade: text,
  themeShadeAlt: textOrNull,
  style: styleList,
  imageUrl: text,
  aspectRatio: number,
  hideShadow: flag,
  url: text,
  navigationScreen: text,
  navigationParams: record,
  numberOfItems: number,
  numberOfWorkoutLine: number,
  categories,
  categoryStyle: styleList,
};

/**
 * The props that a club has typed by hand, without those of a wrong type. Unknown ones are dropped
 * too: a label would hand them on to the platform, where `href` makes a link that runs code.
 */
export const readProps = (props: unknown): TemplateProps => readFields(props, readers);
