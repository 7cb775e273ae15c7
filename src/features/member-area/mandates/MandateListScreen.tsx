/*
 * Lists the mandates of the current club and leads to the form, either with the pressed mandate or
 * empty for a new one. The screen loads them through `loadMandates`, which puts them in order, and
 * hands the load to `MandateList`. That list takes its load, footer and handler from outside, so
 * it can serve other screens as well.
 */
import type { ReactElement } from 'react';
import { type Load, useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Mandate } from '@/stores/member-area/paymentApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/area';
import { formatDay } from '../common/dates';
import { RecordList, RecordRow } from '../common/RecordList';
import { loadMandates } from './mandateRules';

export function MandateListScreen({ navigation }: ScreenProps<'MandateListScreen'>) {
  const { localText } = useTranslation('MandateList');
  const { resamaniaAreaHideMandatCreation } = useContextCustomView().customViewMap;
  const clubId = useClubId();
  // The request depends on the club, so its id has to be among the dependencies.
  const load = useFocusLoad(() => loadMandates(clubId), [clubId]);

  // A club can forbid new mandates in the app. The member then reads a text in place of the
  // button, while existing mandates can still be opened.
  const footer = resamaniaAreaHideMandatCreation ? (
    <PVLLabel odd="t2" textAlign="center">
      {localText.blockAddMandat}
    </PVLLabel>
  ) : (
    <PVLButton
      themeShade="c1"
      title={localText.addMandat}
      onPress={() => navigation.navigate('MandateFormScreen')}
    />
  );
  return (
    <AreaScreen isLoading={load.isLoading}>
      <MandateList
        load={load}
        footer={footer}
        onOpen={(mandate) => navigation.navigate('MandateFormScreen', { mandate })}
      />
    </AreaScreen>
  );
}

function MandateItem({ item, onPress }: { item: Mandate; onPress(): void }) {
  const { localText } = useTranslation('MandateItem');
  // An unsigned mandate has no date to format, and the text takes its place.
  const signed = formatDay(item.signedAt) || localText.notSigned;
  return (
    <RecordRow
      caption={item.validThrough ? `${signed} · ${localText.inactive}` : signed}
      actionLabel={localText.show}
      onPress={onPress}
    >
      <PVLLabel tag="s1" numberOfLines={1}>
        {item.iban}
      </PVLLabel>
    </RecordRow>
  );
}

/**
 * `limit` and `emptyText` are passed on to `RecordList` as they are.
 */
type MandateListProps = {
  load: Load<Mandate[]>;
  emptyText?: string;
  limit?: number;
  footer?: ReactElement;
  onOpen(mandate: Mandate): void;
};

export const MandateList = ({ onOpen, ...list }: MandateListProps) => (
  <RecordList
    {...list}
    keyOf={({ id }) => id}
    renderItem={(item) => <MandateItem item={item} onPress={() => onOpen(item)} />}
  />
);
