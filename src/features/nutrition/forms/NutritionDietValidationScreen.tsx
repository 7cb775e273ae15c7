/*
 * Plays a waiting view and then slides it away to uncover the diet's result. The stage runs from
 * processing to rising to result: a timer ends the first, the end of a height animation the
 * second. The result is mounted from the start, so its reads run during the wait. The timing does
 * not depend on them: if they take longer, the load state is what gets uncovered.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import type { NutritionDiet } from '@/stores/nutrition/nutritionDietApi';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { NutritionDietCommonDailyCaloriesChart } from '../diets/NutritionDietCommonPresentation';
import { NutritionDietPhasePresentation } from '../diets/NutritionDietPhasePresentation';
import { formatDailyCalories } from '../rules/dailyCalories';
import { NutritionCurrentDietWidget } from '../shared/NutritionCurrentDietWidget';
import { NutritionDietProcessing } from './NutritionDietProcessing';

/**
 * With motion, the result stands alone after 5000 + 1000 = 6000 ms; with reduced motion the rise
 * takes no time and it does so after about 5000 ms.
 */
const processingInMs = 5000;
const riseInMs = 1000;

/** The processing view, which slides away onto the result that has loaded behind it. */
export function NutritionDietValidationScreen() {
  const isMotionReduced = useReduceMotion();
  // In `rising` the result is no longer passed as out of reach although the processing view is
  // still there; `result` unmounts that view.
  const [stage, setStage] = useState<'processing' | 'rising' | 'result'>('processing');
  // The initialiser function makes one value for the life of the screen. The effect drives it and
  // the height reads it, so both must hold the same object.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver cannot animate layout properties such as height, so this animation has to
    // run in JavaScript.
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: isMotionReduced ? 0 : riseInMs,
      useNativeDriver: false,
    });
    const timer = setTimeout(() => {
      setStage('rising');
      // A stopped animation also calls back, with `finished` false; only a rise that ran to its
      // end may move the stage on.
      rise.start(({ finished }) => finished && setStage('result'));
    }, processingInMs);
    // The timer or the rise may be running when the effect is torn down. Ending both keeps a late
    // callback from changing the stage.
    return () => {
      clearTimeout(timer);
      rise.stop();
    };
  }, [progress, isMotionReduced]);

  // The views are stacked, and the result below keeps its full height. At a progress of 0.25 the
  // upper view is 75% high, so the result's top has risen to that point and the rest is clipped.
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] });
  return (
    <PVLScreen style={styles.clipped}>
      {stage === 'result' ? null : (
        <Animated.View style={[styles.clipped, { height }]}>
          <NutritionDietProcessing />
        </Animated.View>
      )}
      <View {...outOfReach(stage === 'processing')} style={[styles.clipped, styles.result]}>
        <NutritionDietResult />
      </View>
    </PVLScreen>
  );
}

/**
 * Starts its reads on mount, while the processing view still covers the screen.
 */
function NutritionDietResult() {
  const { localText } = useTranslation('NutritionDietResult');
  const navigation = useNavigation<ScreenProps<'NutritionDietValidationScreen'>['navigation']>();
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreNutritionDiet } = useStoreNutrition();
  // Not the held value: when the reload after the change has failed, that is the former diet.
  const load = useLoad(() => allOf(getStoreAthlete(), getStoreNutritionDiet()), [], {
    retriesOffline: true,
  });
  const value = load.value;
  // Both names are undefined until there is a value, so the check on `diet` below also covers the
  // time of loading.
  const [athlete, diet] = value ?? [];

  // The way home is offered beside the load state too, so a failed load does not hold the member
  // here.
  return (
    <View style={styles.fill}>
      {diet ? <Summary firstname={athlete?.firstname} diet={diet} /> : <LoadState load={load} />}
      <PVLButton
        tag="p"
        size="l"
        title={localText.goBack}
        onPress={() => navigation.popTo('NutritionHomeScreen')}
        style={styles.button}
      />
    </View>
  );
}

function Summary({ firstname, diet }: { firstname?: string | null; diet: NutritionDiet }) {
  const { localText } = useTranslation('NutritionDietResult');
  // Weight loss is the one key shown by phases; the chart and the single calorie figure are for
  // the others.
  const hasPhases = diet.dietKey === 'dietWeightLoss';
  const calories = hasPhases ? undefined : formatDailyCalories(diet);
  // Without a first name, a text such as ", here is your diet" is cut to "here is your diet" and
  // then capitalised.
  const title = capitalize(fillString(localText.title, firstname ?? '').replace(/^,\s*/, ''));
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <PVLViewSurface themeShade="s1" themeShadeBorder="nutrition.lime" style={styles.badge}>
        <PVLIcon name="check" size={48} themeShadeAlt="nutrition.lime" />
      </PVLViewSurface>
      <PVLLabel tag="h6" headingLevel={1} textAlign="center">
        {title}
      </PVLLabel>
      {hasPhases ? null : <NutritionDietCommonDailyCaloriesChart dietKey={diet.dietKey} />}
      {calories ? (
        <View>
          <PVLLabel tag="h5" odd="t2" textAlign="center">
            {localText.dailyCalories}
          </PVLLabel>
          <PVLLabel tag="h3" headingLevel={null} themeShadeAlt="nutrition.lime" textAlign="center">
            {fillString(localText.calorieUnit, calories)}
          </PVLLabel>
        </View>
      ) : null}
      <NutritionCurrentDietWidget />
      {hasPhases ? <NutritionDietPhasePresentation /> : null}
    </ScrollView>
  );
}

/**
 * `clipped` hides what exceeds the screen and the shrinking view; without it the result would show
 * below its frame and the processing texts would spill out.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  result: { height: '100%' },
  fill: { flex: 1 },
  content: { paddingTop: 96, paddingBottom: 40, paddingHorizontal: 40, gap: 32 },
  badge: { alignSelf: 'center', padding: 12, borderWidth: 3, borderRadius: 999 },
  button: { margin: 16 },
});
