import { demoPassword } from '../demo/data/members.ts';
import type { Person } from './person.ts';

/** Through the app as a member goes. `show` is told where there is something to look at. */
export async function walk(person: Person, show: (name: string) => Promise<void>) {
  const { press, see, type, wait } = person;
  await wait(2000);
  await see('Sign In');
  await show('login');

  await press('Forgot password?');
  await see('Receive a reset code');
  await show('recovery');
  await press('Back');
  await press('Create a new account');
  await see('Next');
  await show('account');
  await press('Back');

  await type('Email address', 'lea@club.test');
  await type('Password', demoPassword);
  await press('Sign In');
  await show('clubs');
  await press('Harbour Lane');
  await show('home');
  await press('Access Card');
  await show('access-card');
  await press('Back');

  await press('Menu');
  await show('menu');
  await press('Dark mode');
  await show('choice');
  await press('Cancel');
  await press('Logout');
  await show('logout');
  await press('Logout');
  await see('Sign In');
}
