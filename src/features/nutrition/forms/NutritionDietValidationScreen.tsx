import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { outOfReach } from '@/ui/shared/touch/outOfReach';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { NutritionDietProcessing } from './NutritionDietProcessing';
import { NutritionDietResult } from './NutritionDietResult';

const processingInMs = 5000;
const riseInMs = 1000;

/** The processing view, which slides away onto the result that has loaded behind it. */
export function NutritionDietValidationScreen() {
  const isMotionReduced = useReduceMotion();
  const [stage, setStage] = useState<'processing' | 'rising' | 'result'>('processing');
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: isMotionReduced ? 0 : riseInMs,
      useNativeDriver: false,
    });
    const timer = setTimeout(() => {
      setStage('rising');
      rise.start(({ finished }) => finished && setStage('result'));
    }, processingInMs);
    return () => {
      clearTimeout(timer);
      rise.stop();
    };
  }, [progress, isMotionReduced]);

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

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, result: { height: '100%' } });
