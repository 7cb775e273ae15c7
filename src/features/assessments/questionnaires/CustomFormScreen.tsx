/*
 * Shows the questionnaires of the member's main club in up to three tabs: open sheets, forms on
 * offer and answered sheets. The dashboard loads forms and sheets together, splits the sheets by
 * their state and gives each tab its rows along with the shared reload. Pressing a form leads to a
 * new sheet of it, and pressing a sheet opens that sheet. Both go to the same screen and differ in
 * the route parameter.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { allOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  type CustomForm,
  type CustomFormAnswerSummary,
  customFormAnswerSearch,
  customFormSearch,
} from '@/stores/assessments/customFormApi';
import { tabOptions } from '@/ui/navigation/tabOptions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { RoundedTop } from '../RoundedTop';
import { isOpen, splitSheets } from './sheetRules';

/**
 * Created once, outside the component: a navigator made during rendering would be a new component
 * type each time and lose its state.
 */
const Tab = createMaterialTopTabNavigator();

function CustomFormDashboard() {
  const { localText } = useTranslation('CustomFormDashboard');
  const { palette } = useNVLTheme();
  const { mainClubId } = useContextSession();
  // Both requests form one load, so the tabs are not built from forms without sheets or the
  // reverse. Without a main club there is nothing to request.
  const load = useFocusLoad(
    () => (mainClubId ? allOf(customFormSearch(mainClubId), customFormAnswerSearch()) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const { value, isReloading, reload } = load;
  if (!value) return <LoadState load={load} />;

  const [forms, sheets] = value;
  // Without forms and sheets no tab would remain, and a navigator that has no screens throws.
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
  // Tabs without rows are left out. With no back behaviour among the tabs, going back leaves the
  // screen instead of returning to an earlier tab. The tabs' contents are render functions, so
  // they receive the new rows after a reload.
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

/**
 * What the lists have in common. The fetching flag and loadData drive the pull to refresh, and
 * they are the same in each tab because one load fills them all.
 */
type ListProps<Item> = { data: Item[]; fetching: boolean; loadData: () => void };

/**
 * The generic list behind the tabs. Row decides how an item looks, and the item's id is its key,
 * so ids must be unique within a list.
 */
function RowList<Item extends { id: string }>({
  data,
  fetching,
  loadData,
  Row,
}: ListProps<Item> & { Row: ComponentType<{ item: Item }> }) {
  return (
    <WhileShown>
      <View style={styles.tab}>
        <RoundedTop />
        <FlatList
          data={data}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Row item={item} />}
          refreshing={fetching}
          onRefresh={loadData}
          contentContainerStyle={styles.list}
        />
      </View>
    </WhileShown>
  );
}

/**
 * Passes the form's id, which makes the answer screen create a sheet before it shows anything.
 */
function ApplyCustomFormButton({ item }: { item: CustomForm }) {
  const navigation = useNavigation();
  return (
    <NVLButtonLabel
      {...rowLook}
      title={item.name}
      subTitle={item.description}
      onPress={() => navigation.navigate('CustomFormAnswerScreen', { customFormId: item.id })}
    />
  );
}

function CustomFormAnswerLine({ item }: { item: CustomFormAnswerSummary }) {
  const { localText } = useTranslation('CustomFormAnswerLine');
  const navigation = useNavigation();
  // The name picks both the date in the item and the text around it. An open sheet reads
  // item.openedDate and localText.openedDate, any other the two called submittedDate.
  const field = isOpen(item) ? 'openedDate' : 'submittedDate';
  // Without a date the line has no subtitle, rather than a text with a gap in it.
  const date = item[field];
  return (
    <NVLButtonLabel
      {...rowLook}
      title={item.name}
      subTitle={date ? fillString(localText[field], DateUtils.format(date, 'LLL')) : undefined}
      onPress={() => navigation.navigate('CustomFormAnswerScreen', { customFormAnswerId: item.id })}
    />
  );
}

const ApplyCustomFormList = (props: ListProps<CustomForm>) => (
  <RowList {...props} Row={ApplyCustomFormButton} />
);

const CustomFormAnswerList = (props: ListProps<CustomFormAnswerSummary>) => (
  <RowList {...props} Row={CustomFormAnswerLine} />
);

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  tab: { flex: 1, paddingTop: 16 },
  list: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  title: { fontSize: 14, fontWeight: '700' },
  subTitle: { fontWeight: '400' },
});

/**
 * Has to stand below styles, which it reads as soon as the module is evaluated. The const
 * assertion keeps 'surface' a literal type instead of widening it to string.
 */
const rowLook = {
  themeShade: 'surface',
  subTitleNumberOfLines: 2,
  textStyle: styles.title,
  subTitleStyle: styles.subTitle,
} as const;
