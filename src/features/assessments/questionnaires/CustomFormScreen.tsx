import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { allOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { customFormAnswerSearch, customFormSearch } from '@/stores/custom-form/customFormApi';
import { tabOptions } from '@/ui/navigation/tabOptions';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { ApplyCustomFormList, CustomFormAnswerList } from './customFormLists';
import { splitSheets } from './sheetRules';

const Tab = createMaterialTopTabNavigator();

function CustomFormDashboard() {
  const { localText } = useTranslation('CustomFormDashboard');
  const { palette } = useContextTheme();
  const { mainClubId } = useContextSession();
  const { value, error, isReloading, reload } = useFocusLoad(
    () => (mainClubId ? allOf(customFormSearch(mainClubId), customFormAnswerSearch()) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  if (!value) return <LoadState error={error} onRetry={reload} />;

  const [forms, sheets] = value;
  if (forms.length === 0 && sheets.length === 0) {
    return (
      <View style={styles.empty}>
        <NVLIcon name="clipboard-text-multiple-outline" size={48} themeShadeAlt="c3" />
        <NVLLabel>{localText.emptyList}</NVLLabel>
      </View>
    );
  }

  const { open, answered } = splitSheets(sheets);
  const refresh = { fetching: isReloading, loadData: reload };
  return (
    <Tab.Navigator {...tabOptions(palette)} backBehavior="none">
      {open.length > 0 && (
        <Tab.Screen name="openSheets" options={{ title: localText.sectionTitleAnswerDraft }}>
          {() => <CustomFormAnswerList data={open} {...refresh} />}
        </Tab.Screen>
      )}
      {forms.length > 0 && (
        <Tab.Screen name="offeredForms" options={{ title: localText.sectionTitleCustomForm }}>
          {() => <ApplyCustomFormList data={forms} {...refresh} />}
        </Tab.Screen>
      )}
      {answered.length > 0 && (
        <Tab.Screen name="answeredSheets" options={{ title: localText.sectionTitleAnswerSubmit }}>
          {() => <CustomFormAnswerList data={answered} {...refresh} />}
        </Tab.Screen>
      )}
    </Tab.Navigator>
  );
}

export const CustomFormScreen = () => (
  <NVLScreen>
    <CustomFormDashboard />
  </NVLScreen>
);

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
