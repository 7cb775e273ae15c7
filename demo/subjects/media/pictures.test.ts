/*
 * Requests pictures by their addresses and checks the SVG that comes back: no broken values, the
 * right proportions, and a 404 for addresses that nothing can be drawn from. One club with the
 * Node assets serves all tests, except where a club without them is the point.
 */
import { expect, test } from 'vitest';
import { createClub } from '../../club.ts';
import { clubList } from '../../data/clubs.ts';
import { regularsOf } from '../../data/regulars.ts';
import { nodeAssets } from '../../nodeAssets.ts';
import {
  dishPicture,
  figurePicture,
  type IconName,
  iconPicture,
} from '../../pictures/addresses.ts';
import { dishNames } from '../../pictures/dish/dishes.ts';
import { poseNames } from '../../pictures/poseNames.ts';

const club = createClub({ assets: nodeAssets });
const get = (address: string, from = club) => from.fetch(new Request(address));

test('every address gives a picture without a broken number or colour', async () => {
  // Takes in every pose, dish and club, plus the avatars of one club's regulars and an icon
  // picture taller than it is wide.
  const addresses = [
    ...poseNames.map((pose) => figurePicture(pose)),
    ...dishNames.map(dishPicture),
    ...clubList.flatMap(({ record }) => [record.appIcon, record.bannerPlaceholder]),
    ...regularsOf(clubList[0]).map(({ avatarURL }) => avatarURL),
    iconPicture(['avocado'], { ground: 'deep', aspect: 0.4 }),
  ];
  for (const address of addresses) {
    const picture = await (await get(address)).text();
    // The address serves as the message, so a failure in the loop names its picture.
    expect(picture, address).toMatch(/^<svg /);
    expect(picture, address).not.toMatch(/NaN|undefined|Infinity/);
  }
});

test('a picture has the aspect that was asked for, also without the icon set', async () => {
  const picture = await get(iconPicture(['avocado', 'lemon'], { aspect: 2.3 }), createClub());
  // The height is 600, so the width is 2.3 * 600 = 1380.
  expect(await picture.text()).toContain('viewBox="0 0 1380 600"');
});

// constructor and toString exist on every plain object, so a bare lookup by name would find them;
// they have to be refused like an unknown icon.
test.each([
  iconPicture(['avocado', 'no-such-icon' as IconName]),
  iconPicture(['constructor' as IconName]),
  iconPicture(['avocado'], { aspect: 900 }),
  figurePicture('squat').replace('squat', 'toString'),
])('%s is refused, not drawn blank', async (address) => {
  expect((await get(address)).status).toBe(404);
});
