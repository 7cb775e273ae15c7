/*
 * Shows the screen on which a member picks a first club, either from the whole directory or by a
 * join code, as the bundle config decides. Both modes read the same directory hook, which loads
 * all clubs together with the member's own and matches them by id. A press in either mode ends in
 * `joinFirstClub`, which hands the club to `joinClub` along with the words for a refusal. The
 * account modal is reached through a ref that the screen shares with its header.
 */
import { useRef, useState } from 'react';
import { getBundleConfigValue } from '@/app/config/config';
import { isServerError } from '@/app/http/QueryManager';
import { allOf, mapAnswer, type ReadPair } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { getCurrentTranslations, useTranslation } from '@/localization/LocalizationProvider';
import { getAthleteClubs } from '@/stores/account/athleteApi';
import { getAllClubs } from '@/stores/club/clubApi';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import {
  AccountModal,
  type AccountModalHandle,
  AccountTitleBar,
  type AccountTitleBarProps,
} from '../AccountModal';
import { ClubPicker } from './ClubPicker';
import { type ClubEntry, toClubEntries } from './clubEntries';
import { JoinCodePicker } from './JoinCodePicker';
import { joinClub } from './joinClub';

/** What a member without a main club sees in place of the app. */
export function ClubSelectionScreen() {
  const account = useRef<AccountModalHandle>(null);
  // The capital letter makes JSX take this as a component. Both candidates are defined outside the
  // render, so a new render keeps the same component type and with it the state below.
  const Mode = getBundleConfigValue('clubSelectionJoinCodeMode', false)
    ? ClubSelectionJoinCode
    : ClubSelectionCommon;
  return (
    <ModalProvider>
      <PVLScreen disableSafeViewArea>
        <ClubSelectionHeader modalAccountRef={account} />
        <Mode onClubPress={joinFirstClub} />
        <AccountModal ref={account} />
      </PVLScreen>
    </ModalProvider>
  );
}

function ClubSelectionHeader({ modalAccountRef }: AccountTitleBarProps) {
  const { localText } = useTranslation('ClubSelectionHeader');
  return <AccountTitleBar title={localText.title} modalAccountRef={modalAccountRef} />;
}

type ClubSelectionModeProps = { onClubPress: (club: ClubEntry) => void };

/** The first choice among all clubs. */
function ClubSelectionCommon({ onClubPress }: ClubSelectionModeProps) {
  const { localText } = useTranslation('ClubSelectionList');
  return <ClubPicker localText={localText} source={useClubDirectory()} onClubPress={onClubPress} />;
}

/** The first choice of a chain whose clubs hand out codes. */
function ClubSelectionJoinCode({ onClubPress }: ClubSelectionModeProps) {
  const { localText } = useTranslation('JoinClubList');
  // `setClubs` is left aside, because a search by code doesn't measure distances.
  const { athleteClubs, load } = useClubDirectory();
  return <JoinCodePicker {...{ localText, athleteClubs, load, onClubPress }} />;
}

type Directory = { clubs: ClubEntry[]; athleteClubs: ClubEntry[] };

const getDirectory = (): ReadPair<Directory> =>
  mapAnswer(allOf(getAllClubs(), getAthleteClubs()), ([records, joined]) => {
    const clubs = toClubEntries(records);
    // Membership is matched by id against the directory: with clubs 1 and 3 listed and 3 and 9
    // joined, only 3 is offered. Filtering `clubs` keeps the order by name and shares the same
    // entry objects, so a distance noted on one shows in both lists.
    const joinedIds = new Set(joined.map(({ id }) => id));
    return { clubs, athleteClubs: clubs.filter(({ id }) => joinedIds.has(id)) };
  });

/** Every club, and those that the member already belongs to, for as long as a screen shows them. */
function useClubDirectory() {
  const load = useLoad(getDirectory, [], { retriesOffline: true });
  // Stays undefined until a list has been handed to `setClubs`, which from then on takes
  // precedence over the loaded one.
  const [measuredClubs, setClubs] = useState<ClubEntry[]>();
  return {
    clubs: measuredClubs ?? load.value?.clubs,
    setClubs,
    athleteClubs: load.value?.athleteClubs,
    load,
  };
}

const subscriptionNeeded = 412;

/** Ends the choice, once the club is the main club. */
const joinFirstClub = (club: ClubEntry) =>
  joinClub(club, {
    getRefusalText(error) {
      const { clientRefused, clubLimitReached } = getCurrentTranslations().ClubSelectionScreen;
      // The check for a server error must come first, as other errors need not carry a status
      // code. A 412 gives the text about the subscription, any other refusal the one about the
      // club limit.
      const needsSubscription = isServerError(error) && error.statusCode === subscriptionNeeded;
      return needsSubscription ? clientRefused.activeClient : clubLimitReached;
    },
  });
