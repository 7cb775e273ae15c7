/*
 * Tours the home screen and the menu for members and clubs whose home differs: long, fixed, small,
 * with unpaid invoices or restricted. Stops without `go` picture the screen as the app starts.
 * Further rounds replace the club's layout or refuse the data behind single cards, to show that
 * the rest of the screen remains.
 */
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * Scrolls on from the current position, so the third use in the first round ends at 2,040.
 */
const down = { scroll: 680 };

/**
 * A layout that mixes known entries with ones that cannot be drawn. `NoSuchButton` sits two lists
 * deep beside a real button, and `img ` ends in a space. The `odd-entries` stop expects `View all
 * programs` further down, so an unknown entry must not take the screen with it.
 */
const everyEntry = {
  themeColor: '#be123c',
  customViewMap: { memberAreaEnabled: true, resamaniaDueEnabled: true },
  customHomeTemplate: {
    components: [
      'InvoiceWidget',
      'DueButton',
      'WorkoutPerformStartEmptyButtonLabel',
      'WorkoutPackWidget',
      [['TimerButton', 'NoSuchButton'], 'InbodyButton'],
      'img ',
    ],
  },
};

/**
 * Attendance is refused together with the odd layout, so that round has two troubles at once and
 * still expects both invoice buttons. `unknown-member` waits four seconds before it looks, as the
 * message appears only after the failed request for the member has been dealt with; `Change club`
 * must remain as a way out.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'home', shows: ['Hello Léa!', 'Studio Stream'] },
      { name: 'home-2', go: [down], shows: 'Club Shop' },
      { name: 'home-3', go: [down], shows: 'View all workouts' },
      { name: 'home-4', go: [down], shows: 'See all partners' },
      { name: 'menu', go: ['Menu'], shows: 'View my profile' },
      { name: 'menu-about', go: [{ scroll: 2000 }], shows: 'Language' },
      { name: 'theme-choice', go: ['Dark mode'], shows: 'Activated' },
      { name: 'language-choice', go: [back, 'Language'], shows: 'Español' },
    ],
  },
  {
    member: 'max@club.test',
    club: 'halleVapeur',
    stops: [
      { name: 'story', shows: ['Maximilienne', 'Take Back'] },
      { name: 'story-2', go: [down], shows: 'View all workouts' },
      { name: 'menu-long-name', go: ['Menu'], shows: 'View my profile' },
    ],
  },
  {
    member: 'ben@club.test',
    club: 'summitWorks',
    onPhone: true,
    stops: [
      { name: 'fixed', shows: ['Hello Ben!', 'Studio Stream'] },
      { name: 'fixed-2', go: [down], shows: 'See all news' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: true,
    stops: [
      { name: 'due', shows: 'You have unpaid invoices' },
      { name: 'due-opened', go: ['View unpaid invoices'], shows: 'Confirm payment' },
    ],
  },
  {
    member: 'tom@club.test',
    club: 'preau',
    stops: [{ name: 'fixed-small', shows: 'Invite a friend' }],
  },
  {
    member: 'lea@club.test',
    club: 'quaiNeuf',
    stops: [{ name: 'booking-club', shows: 'See all news' }],
  },
  {
    member: 'ben@club.test',
    club: 'antenne',
    stops: [{ name: 'video-club', shows: 'Renforcement' }],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: { 'GET club/customView': answered([everyEntry]), 'GET attendance': refused(500) },
    stops: [
      { name: 'invoices', shows: ['View all invoices', 'View unpaid invoices'] },
      { name: 'odd-entries', go: [down], shows: 'View all programs' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: { 'GET blogArticle': refused(403), 'GET workout': refused(403) },
    stops: [{ name: 'failed-cards', go: [{ scroll: 1000 }], shows: 'Try again' }],
  },
  {
    member: 'tom@club.test',
    club: 'canopee',
    onPhone: true,
    stops: [
      { name: 'restricted', shows: 'Change club' },
      { name: 'restricted-club', go: ['My Club'], shows: 'Practical information' },
    ],
  },
  {
    member: 'tom@club.test',
    club: 'canopee',
    answers: { 'GET client/me': refused(500) },
    onPhone: true,
    stops: [
      {
        name: 'unknown-member',
        go: [{ waitInMs: 4000 }],
        shows: ['This could not be loaded', 'Change club'],
      },
    ],
  },
];
