import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClubLine } from '@/features/shared/ClubLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Club } from '@/stores/club/clubApi';
import { PVLSwitch } from '@/ui/pvl/inputs/PVLSwitch';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { outOfReach } from '@/ui/shared/touch/outOfReach';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { usePushSwitches } from './usePushSwitches';

export function NotificationsParametersScreen() {
  const { localText } = useTranslation('NotificationsParametersScreen');
  const { rows, change, isChanging } = usePushSwitches();
  return (
    <PVLScreen themeShade="s1">
      {rows.length === 0 ? (
        <MediumProgress />
      ) : (
        <PVLLoaderWrapper isLoading={isChanging} style={styles.fill}>
          <ScrollView contentContainerStyle={styles.content}>
            <PVLSectionListHeader title={localText.intro} />
            <PVLViewSurface themeShade="s2" style={styles.block}>
              {rows.map(({ club, isOn }, place) => (
                <Fragment key={club.id}>
                  {place > 0 ? <PVLSeparator /> : null}
                  <ClubItem club={club} isOn={isOn} onChange={(value) => change(club.id, value)} />
                </Fragment>
              ))}
            </PVLViewSurface>
          </ScrollView>
        </PVLLoaderWrapper>
      )}
    </PVLScreen>
  );
}

type ClubItemProps = { club: Club; isOn: boolean; onChange: (isOn: boolean) => void };

/** The whole row is the switch. */
function ClubItem({ club, isOn, onChange }: ClubItemProps) {
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={club.name}
      activeOpacity={0.6}
      onPress={() => onChange(!isOn)}
    >
      <View {...outOfReach(true)} style={styles.row}>
        <ClubLine name={club.name} appIcon={club.appIcon} style={styles.club} />
        <PVLSwitch value={isOn} onValueChange={onChange} aria-label={club.name} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  block: { borderRadius: 16, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  club: { flex: 1, paddingHorizontal: 0, paddingVertical: 12 },
});
