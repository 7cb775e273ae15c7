/*
 * Checks the borders between members and between clubs, and that addresses handed out can be
 * opened. Each test takes its ids and addresses from earlier GETs, so the calls depend on their
 * order.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

const inClub = `clubId=${clubIdOf.harbourLane}`;

test("a member reaches neither another's points and sheets nor another club's forms", async () => {
  const { as } = openClub();
  const [lea, sam] = [await as('lea@club.test'), await as('sam@club.test')];
  const [point] = (await lea(`GET biometric?${inClub}&type=TYPE_WEIGHT`)).body;
  const [sheet] = (await lea('GET customFormAnswer')).body;
  const [form] = (await lea(`GET customForm?clubId=${clubIdOf.halleVapeur}`)).body;

  // Sam's own maps lack Lea's point and sheet, hence two 404s. The form's id is derived from the
  // other club, so this club's forms don't contain it. The last call names a club that isn't
  // Sam's: 403.
  const refused = [
    await sam(`DELETE biometric/${point.id}`),
    await sam(`GET customFormAnswer/${sheet.id}`),
    await sam('POST customFormAnswer', { clubId: clubIdOf.harbourLane, customFormId: form.id }),
    await sam(`GET formReport/${clubIdOf.halleVapeur}`),
  ];
  expect(refused.map(({ status }) => status)).toEqual([404, 404, 404, 403]);
});

test('every link, document and report leads to something', async () => {
  const { as, club } = openClub();
  const lea = await as('lea@club.test');
  const [reportId] = (await lea(`GET bodyReport/bodyReportDateTimeSearch?${inClub}`)).body;
  const addresses = [
    (await lea(`GET bookingBilanLink?${inClub}`)).body[1].link,
    (await lea(`GET report?${inClub}`)).body[1].url,
    (await lea(`GET bodyReport/bodyReport?${inClub}&reportId=${reportId}`)).body.userData.report,
  ];
  // Plain requests without a session, as when a browser opens a link.
  const responses = await Promise.all(addresses.map((address) => club.fetch(new Request(address))));
  expect(responses.map(({ headers }) => headers.get('Content-Type')?.split(';')[0])).toEqual([
    'text/html',
    'application/pdf',
    'application/pdf',
  ]);
});
