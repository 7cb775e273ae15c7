import { ScrollView, StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButtonIcon } from '@/ui/pvl/buttons/PVLButtonIcon';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { AccountGreeting } from './AccountGreeting';
import { AccountRefreshStatus } from './AccountRefreshStatus';
import { RestrictedAreaNotice } from './RestrictedAreaNotice';

export function RestrictedHomeScreen() {
  const { localText } = useTranslation('RestrictedHomeScreen');
  const { components } = useContextCustomView().customRestrictedAreaTemplate;
  const columnStyle = useSafeAreaStyle(styles.column, { keyStyle: 'paddingVertical' });
  return (
    <PVLScreen disableSafeViewArea>
      <ScrollView contentContainerStyle={columnStyle}>
        <View style={styles.header}>
          <AccountGreeting style={styles.greeting} />
          <AccountRefreshStatus />
        </View>
        <RestrictedAreaNotice />
        <ClubBannerButton />
        <PVLButtonIcon
          iconName="arrow-u-right-top-bold"
          title={localText.changeClub}
          onPress={() => openRoute('AccountClubSelectionScreen')}
        />
        {components.length > 0 ? (
          <PVLViewSurface themeShade="s4" style={styles.template}>
            <CustomComponentList components={components} />
          </PVLViewSurface>
        ) : null}
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 16, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  greeting: { flex: 1 },
  template: { gap: 16, padding: 16, borderRadius: 24 },
});
