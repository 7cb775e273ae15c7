/*
 * Places a panel at the bottom of a `PVLModalBasic` overlay, which holds the visibility and
 * handles the swipe down, while this component adds the grab bar and the bottom spacing.
 */
import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { PVLGrabModal } from './PVLGrabModal';
import { PVLModalBasic, type PVLModalBasicProps } from './PVLModalBasic';

type PVLModalSwipeableProps = Pick<
  PVLModalBasicProps,
  'visible' | 'setVisible' | 'onModalHide' | 'style' | 'aria-label' | 'children'
>;

/** A panel at the bottom that a swipe down closes. */
export function PVLModalSwipeable({ style, children, ...overlay }: PVLModalSwipeableProps) {
  const { bottom } = useLayerInsets();
  const { isKeyboardShown } = useContextKeyboard();
  // The caller's `style` comes last, so it can override the panel's own values, the bottom padding
  // included. That padding is 0 while the keyboard is shown, and the inset otherwise.
  return (
    <PVLModalBasic {...overlay} swipeDirection="down" style={styles.screen}>
      <PVLViewSurface
        themeShade="s1"
        style={[styles.panel, { paddingBottom: isKeyboardShown ? 0 : bottom }, style]}
      >
        <PVLGrabModal />
        {children}
      </PVLViewSurface>
    </PVLModalBasic>
  );
}

/**
 * The top padding keeps the panel at least 96 below the top edge; taller content is cut off by
 * `maxHeight` and `overflow`.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end', paddingTop: 96 },
  panel: {
    flexShrink: 1,
    maxHeight: '100%',
    borderRadius: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
});
