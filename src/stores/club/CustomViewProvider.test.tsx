/*
 * Renders the provider around a small shell that prints the tabs, the colours of both kits and the
 * restricted flag as one line of text, then changes the session through login, club choice and
 * logout. Each line expected in the first test is thus all that the shell shows at that step. The
 * second test puts the provider inside the signed-in area only, to see what remains after it
 * unmounts.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { useContextSession } from '@/app/session';
import { logInUser, logOutUser, updateMainClub } from '@/stores/account/memberSession';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { CustomViewProvider, useContextCustomView } from './CustomViewProvider';
import { StoreClientProvider, useStoreClient } from './StoreClubProvider';

/** What the shell reads of the club: its tabs, its colour in both kits, and the member's state. */
function Shell() {
  const { customBottomTabs } = useContextCustomView();
  const pvlColor = useContextTheme().palette.c1.raw;
  const nvlColor = useNVLTheme().palette.c1.raw;
  // Undefined until the listener first hears a client, which the first expected line prints as
  // 'undefined'.
  const [isRestricted, setIsRestricted] = useState<boolean>();
  const { addStoreClientListener } = useStoreClient();
  useEffect(() => {
    const listener = addStoreClientListener((client) => setIsRestricted(client.isRestrictedAccess));
    return () => listener.remove();
  }, [addStoreClientListener]);
  return (
    <Text>{[...customBottomTabs, pvlColor, nvlColor, isRestricted].map(String).join(' ')}</Text>
  );
}

test('the app takes the shape of the main club, and keeps it until the next one comes', async () => {
  const club = createClub();
  const onInitialised = vi.fn();
  renderInApp(
    <CustomViewProvider onInitialised={onInitialised}>
      <StoreClientProvider>
        <Shell />
      </StoreClientProvider>
    </CustomViewProvider>,
    { club },
  );
  // There is no main club yet, so the default view and colours show and onInitialised has nothing
  // to report.
  await screen.findByText('blog notification #529496 #529496 undefined');
  expect(onInitialised).not.toHaveBeenCalled();

  await act(() => logInUser('tom@club.test', demoPassword));
  await act(() => updateMainClub({ id: clubIdOf.canopee }));
  await screen.findByText('memberArea planning #15803d #15803d true');
  expect(onInitialised).toHaveBeenCalledWith(true);

  await act(() => updateMainClub({ id: clubIdOf.preau }));
  await screen.findByText('blog notification #0f766e #0f766e false');

  // The next club's view cannot be loaded. Waiting ends all the same, and tabs and colours stay
  // those of the former club.
  club.faults.offline = true;
  // Cleared because earlier club changes have already called it.
  onInitialised.mockClear();
  await act(() => updateMainClub({ id: clubIdOf.canopee }));
  await waitFor(() => expect(onInitialised).toHaveBeenCalled());
  await screen.findByText('blog notification #0f766e #0f766e false');

  // Without a main club the colours go back to the default, though the provider stays mounted.
  await act(() => logOutUser());
  await screen.findByText('blog notification #529496 #529496 false');
});

test('whoever leaves the signed-in area leaves the colours of the club there', async () => {
  const club = createClub();
  const Login = () => <Text>{`login in ${useContextTheme().palette.c1.raw}`}</Text>;
  function Root() {
    const { mainClubId } = useContextSession();
    // Logging out clears mainClubId, which unmounts the provider; its cleanup resets the colours
    // that Login then reads.
    if (!mainClubId) return <Login />;
    return (
      <CustomViewProvider>
        <StoreClientProvider>
          <Shell />
        </StoreClientProvider>
      </CustomViewProvider>
    );
  }
  renderInApp(<Root />, { club });
  await act(() => logInUser('tom@club.test', demoPassword));
  await act(() => updateMainClub({ id: clubIdOf.preau }));
  await screen.findByText(/#0f766e/);
  await act(() => logOutUser());
  screen.getByText('login in #529496');
});
