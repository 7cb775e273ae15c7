/*
 * Lets a member find clubs by a join code and offers the member's own clubs until a search has a
 * result. The input checks the length of the code and hands it to the search, or null if it is
 * incomplete. The search keeps its result in the picker's state, from which the list chooses its
 * clubs, header and empty view. Until there is either a result or a list of own clubs, the load
 * state takes the place of the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { fillString } from '@/localization/textFunctions';
import { dismissKeyboard } from '@/platform/keyboard';
import { getAllClubs } from '@/stores/club/clubApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputOpt } from '@/ui/pvl/inputs/PVLInputOpt';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState, type LoadStateProps } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ClubList } from './ClubList';
import type { ClubEntry } from './clubEntries';

/**
 * `localText` and `onClubPress` are passed straight through to the list by the rest props.
 */
type JoinCodePickerProps = Pick<JoinClubListProps, 'localText' | 'onClubPress'> & {
  /** Offered before any search. Absent until `load` has brought them. */
  athleteClubs?: ClubEntry[];
  load?: LoadStateProps['load'];
  /** Keeps the code's button busy. */
  isJoining?: boolean;
};

/** The clubs that a code opens. */
export function JoinCodePicker({
  athleteClubs,
  load,
  isJoining = false,
  ...list
}: JoinCodePickerProps) {
  // Undefined means that no result stands, an empty array that the code found nothing. The two
  // lead to different lists, so they must not be merged.
  const [joinClubs, setJoinClubs] = useState<ClubEntry[]>();
  const [search, isSearching] = useAction(async (joinCode: string | null) => {
    // An incomplete code drops the last result, which brings the own clubs back without a request.
    if (joinCode === null) return setJoinClubs(undefined);
    dismissKeyboard(); // It would cover what is found.
    // That a code finds nothing says nothing about the next one.
    setJoinClubs((found) => (found?.length ? found : undefined));
    // Earlier hits stay visible while this runs, whereas an earlier empty result has just been
    // cleared. If the request fails, this line sets nothing: two clubs found before remain, and
    // after an empty result the own clubs remain.
    setJoinClubs(await getAllClubs({ joinCode })[0]);
  }, showFailure);

  // The input stands outside the condition, so a code can be searched even before the own clubs
  // have loaded.
  return (
    <>
      <JoinCodeInput loading={isSearching || isJoining} onCodeSubmit={search} />
      <PVLSeparator />
      {joinClubs || athleteClubs ? (
        <JoinClubList {...list} athleteClubs={athleteClubs ?? []} joinClubs={joinClubs} />
      ) : (
        load && <LoadState load={load} />
      )}
    </>
  );
}

type JoinCodeInputProps = {
  /** Gets null for a code that is too short. */
  onCodeSubmit: (code: string | null) => void;
  loading?: boolean;
};

/**
 * Serves as the limit of the input, as the test on submit and as the number in the error text, so
 * the three agree.
 */
const codeLength = 6;

/** The code that a club hands out to those who may join it. */
function JoinCodeInput({ onCodeSubmit, loading = false }: JoinCodeInputProps) {
  const { localText } = useTranslation('JoinCodeInput');
  const [code, setCode] = useState('');
  const [isTooShort, setIsTooShort] = useState(false);

  const submit = () => {
    // `maxLength` caps the code but can't stop a short one, hence the test. With 5 characters the
    // error is set and null goes out; with 6 it is cleared and the code goes out.
    const isComplete = code.length === codeLength;
    setIsTooShort(!isComplete);
    onCodeSubmit(isComplete ? code : null);
  };

  // The keyboard's submit key is ignored while `loading`, so it can't start a second search.
  return (
    <View style={styles.column}>
      <PVLLabel tag="b1" odd="t2">
        {localText.description}
      </PVLLabel>
      <PVLInputOpt
        type="numeric+upper"
        maxLength={codeLength}
        onValueChange={setCode}
        errorMessage={isTooShort ? fillString(localText.error, codeLength) : undefined}
        onSubmitEditing={() => !loading && submit()}
      />
      <PVLButton tag="p" size="l" title={localText.submit} loading={loading} onPress={submit} />
    </View>
  );
}

type ListTexts = Translations['JoinClubList'];

type JoinClubListProps = {
  /** The member's own clubs, shown until a code has been searched. */
  athleteClubs: ClubEntry[];
  /** What the last code has found. */
  joinClubs?: ClubEntry[];
  localText: Omit<ListTexts, 'headerAthlete'> & Partial<Pick<ListTexts, 'headerAthlete'>>;
  onClubPress: (club: ClubEntry) => void;
};

function JoinClubList({ athleteClubs, joinClubs, localText, onClubPress }: JoinClubListProps) {
  // `??` rather than `||` or a length test: an empty search result must show its own empty view
  // instead of the member's clubs.
  const clubs = joinClubs ?? athleteClubs;
  return (
    <ClubList
      clubs={clubs}
      header={joinClubs ? localText.headerJoinClub : localText.headerAthlete}
      onClubPress={onClubPress}
      request={clubs}
      ListEmptyComponent={
        joinClubs ? (
          <PVLEmptyListView icon="storefront-outline" subTitle={localText.emptyJoinClub} />
        ) : (
          <PVLEmptyListView icon="map-search-outline" subTitle={localText.emptyAthlete} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ column: { gap: 16, padding: 16, paddingTop: 8 } });
