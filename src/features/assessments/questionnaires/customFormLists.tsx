/*
 * Shows two lists that share one scaffold: forms to start, and sheets already begun or answered.
 * Each exported list hands its data and its own row component to a common list, which handles keys
 * and pulling to refresh. Pressing a row opens the same screen from both lists, and the route
 * parameter alone tells a new sheet of a form from an existing one.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { CustomForm, CustomFormAnswerSummary } from '@/stores/custom-form/customFormApi';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { RoundedTop } from '../RoundedTop';
import { isOpen } from './sheetRules';

type ListProps<Item> = { data: Item[]; fetching: boolean; loadData: () => void };

/**
 * `Row` is a component and not a render function, so that each row can call hooks of its own.
 * Items must have distinct ids, since these are the list's keys.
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
 * Passes `customFormId`, the id of the form; an existing sheet goes under `customFormAnswerId`
 * instead.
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
  // One name serves twice, as the sheet's date property and as the key of its text. A draft thus
  // reads `openedDate` in both, a submitted sheet `submittedDate`.
  const field = isOpen(item) ? 'openedDate' : 'submittedDate';
  // Without a date the row has no subtitle, rather than a text with a gap.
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

export const ApplyCustomFormList = (props: ListProps<CustomForm>) => (
  <RowList {...props} Row={ApplyCustomFormButton} />
);

export const CustomFormAnswerList = (props: ListProps<CustomFormAnswerSummary>) => (
  <RowList {...props} Row={CustomFormAnswerLine} />
);

const styles = StyleSheet.create({
  tab: { flex: 1, paddingTop: 16 },
  list: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  title: { fontSize: 14, fontWeight: '700' },
  subTitle: { fontWeight: '400' },
});

/**
 * Reads `styles`, so it must stay below it. `as const` keeps 'surface' a literal type.
 */
const rowLook = {
  themeShade: 'surface',
  subTitleNumberOfLines: 2,
  textStyle: styles.title,
  subTitleStyle: styles.subTitle,
} as const;
