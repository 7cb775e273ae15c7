import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { FilterApplyResetView } from './FilterApplyResetView';
import { FilterListSearchOption } from './FilterListSearchOption';

type CategoryFilterScreenProps = {
  dataName: string;
  categories: readonly { id: string; name: string }[];
  /** The choice when the screen opens. */
  chosen: readonly string[];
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
  const [choice, setChoice] = useState(chosen);
  const isReset = useRef(false);

  const apply = useEffectEvent(() => isReset.current || onApply(choice));
  useEffect(() => navigation.addListener('beforeRemove', () => apply()), [navigation]);

  const close = () => navigation.isFocused() && navigation.goBack();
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
