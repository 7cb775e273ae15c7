import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const moveTime = 200;

/**
 * Follows a field's text and focus for its label: `rise` is 0 while the label lies in the field,
 * 1 above the text. It glides for the member, and jumps when the caller changes the text.
 */
export function useFloatingLabel(givenText: string) {
  const [given, setGiven] = useState(givenText);
  const [text, setText] = useState(givenText);
  const [hasFocus, setHasFocus] = useState(false);
  const [label, setLabel] = useState({ isRaised: givenText !== '', duration: 0 });
  const [rise] = useState(() => new Animated.Value(label.isRaised ? 1 : 0));

  if (givenText !== given) {
    setGiven(givenText);
    setText(givenText);
    if (givenText !== text) setLabel({ isRaised: givenText !== '', duration: 0 });
  }

  useEffect(() => {
    const { isRaised, duration } = label;
    const move = Animated.timing(rise, {
      toValue: isRaised ? 1 : 0,
      duration,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [label, rise]);

  const glide = (isRaised: boolean) => {
    if (isRaised !== label.isRaised) setLabel({ isRaised, duration: moveTime });
  };
  return {
    rise,
    isRaised: label.isRaised,
    hasFocus,
    noteText: (typed: string) => {
      setText(typed);
      glide(true);
    },
    noteFocus: () => {
      setHasFocus(true);
      glide(true);
    },
    noteBlur: (value?: string) => {
      setHasFocus(false);
      // The caller may have refused what was typed.
      glide((value ?? text) !== '');
    },
  };
}
