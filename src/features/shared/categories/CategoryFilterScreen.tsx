/*
 * Lets a member tick categories in a draft of its own and gives the result to the owner when the
 * screen is removed, not at each tick. The apply button only goes back; the `beforeRemove`
 * listener does the applying, so the header's cross takes the same path. Reset raises a flag
 * first, which makes that listener pass the draft over. The navigator at the end wraps such a
 * screen in a stack of one route.
 */
import { useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/localization/LocalizationProvider';
import { HeaderBackImageClose } from '@/ui/navigation/headerOptions';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { FilterListSearchOption } from './FilterListSearchOption';

type CategoryFilterScreenProps = {
  dataName: string;
  categories: readonly { id: string; name: string }[];
  /** The choice when the screen opens. */
  chosen: readonly string[];
  /**
   * Gets the ticked ids, in the order in which the list component left them.
   */
  onApply: (labels: readonly string[]) => void;
  onReset: () => void;
};

/** Lets the member tick categories. Every way out but "Reset" applies them. */
export function CategoryFilterScreen({
  dataName,
  categories,
  chosen,
  onApply,
  onReset,
}: CategoryFilterScreenProps) {
  const navigation = useNavigation();
  // `chosen` only seeds the draft; a later change of that prop does not reach it.
  const [choice, setChoice] = useState(chosen);
  // A ref changes at once, without a render, so the listener sees it within the same press.
  const isReset = useRef(false);

  // An effect event reads the latest `choice`, though the listener is added once for a navigation
  // object. A plain closure would apply the ticks of the first render.
  const apply = useEffectEvent(() => isReset.current || onApply(choice));
  // `addListener` returns the function that removes the listener, and the effect hands it on as
  // its cleanup.
  useEffect(() => navigation.addListener('beforeRemove', () => apply()), [navigation]);

  // A second press while the screen is already closing finds it out of focus and does nothing,
  // instead of going back one screen too many.
  const close = () => navigation.isFocused() && navigation.goBack();
  // The flag has to be up before `close`, because going back fires `beforeRemove`, which would
  // otherwise apply the draft over the reset.
  const reset = () => {
    isReset.current = true;
    onReset();
    close();
  };

  return (
    <NVLScreen disableSafeViewArea>
      <FilterListSearchOption
        dataList={categories}
        selectedList={choice}
        onSelectedListChange={setChoice}
        dataName={dataName}
        dataGender="female"
        hideSearchField
      />
      <ViewKeyboardHider>
        <FilterApplyResetView onResetPress={reset} onApplyPress={close} />
      </ViewKeyboardHider>
    </NVLScreen>
  );
}

type FilterApplyResetViewProps = {
  onResetPress: () => void;
  onApplyPress: () => void;
  cancelLabel?: string;
  applyLabel?: string;
  applyEnable?: boolean;
};

function FilterApplyResetView(props: FilterApplyResetViewProps) {
  const { onResetPress, onApplyPress, cancelLabel, applyLabel, applyEnable = true } = props;
  const { localText } = useTranslation('FilterApplyResetView');
  // The bottom inset becomes padding of the bar, which keeps the buttons clear of the system's
  // area at the edge of the display.
  const { bottom } = useSafeAreaInsets();
  return (
    <NVLViewSurface style={[styles.bar, { paddingBottom: bottom }]}>
      <NVLSeparator />
      <View style={styles.buttons}>
        <NVLButton
          unfilledStyle
          hideLoader
          title={cancelLabel ?? localText.resetLabel}
          onPress={onResetPress}
          style={styles.button}
        />
        <NVLButton
          hideLoader
          title={applyLabel ?? localText.applyLabel}
          isDisabled={!applyEnable}
          onPress={onApplyPress}
          style={styles.button}
        />
      </View>
    </NVLViewSurface>
  );
}

/**
 * The route has this one name for blog and shop alike; the `screen` passed in makes the
 * difference.
 */
const Stack = createStackNavigator<{ BlogFilterScreen: undefined }>();

/** Gives the category filter of the blog or of the shop its header, with a cross that closes it. */
export function CategoryFilterNavigator({
  title,
  screen,
}: {
  title: string;
  screen: ComponentType;
}) {
  return (
    <Stack.Navigator {...useStackOptions({ title, headerBackImage: HeaderBackImageClose })}>
      <Stack.Screen name="BlogFilterScreen" component={screen} />
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 0 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
});
