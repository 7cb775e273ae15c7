import { domToCanvas } from 'modern-screenshot';
import { iconFonts, textFonts } from '../fonts.web';
import { createCanvas, saveCanvas } from './canvas';

const toDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

/** The library finds fonts in style sheets only, and the app adds its own by script. */
async function embedFonts(element: HTMLElement): Promise<string> {
  const used = new Set(
    [element, ...element.querySelectorAll('*')].flatMap((part) =>
      getComputedStyle(part).fontFamily.replaceAll('"', '').split(', '),
    ),
  );
  const rules = Object.entries({ ...textFonts, ...iconFonts })
    .filter(([family]) => used.has(family))
    .map(async ([family, address]) => {
      const file = await (await fetch(address)).blob();
      return `@font-face { font-family: "${family}"; src: url("${await toDataUrl(file)}"); }`;
    });
  return (await Promise.all(rules)).join('\n');
}

export async function captureElement(
  element: HTMLElement,
  { width, height }: { width: number; height: number },
): Promise<string> {
  const rendered = await domToCanvas(element, {
    // The element's own size: on screen, a parent may scale it.
    width: element.offsetWidth,
    height: element.offsetHeight,
    scale: width / element.offsetWidth,
    font: { cssText: await embedFonts(element) },
  });
  // The library's canvas can be a few pixels off.
  const context = createCanvas(width, height);
  context.drawImage(rendered, 0, 0, width, height);
  return saveCanvas(context.canvas, 'image/png');
}
