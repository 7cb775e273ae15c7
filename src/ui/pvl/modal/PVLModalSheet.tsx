/*
 * Draws the panels that rise from the bottom of the screen. A sheet is open while either its own
 * state, set through the reference, or the owner's `visible` is true, and a close that comes from
 * the layer goes through one function that clears both. The swipeable panel keeps no state and
 * leaves visibility to `PVLModalBasic`. Both panels give up the bottom inset while the keyboard is
 * shown, and share the grab bar and the styles.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { ModalLayer, type ModalLayerProps } from '@/ui/shared/modal/ModalLayer';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLModalBasic, type PVLModalBasicProps } from './PVLModalBasic';

type PVLModalSheetHandle = { present: () => void; dismiss: () => void };

type PVLModalSheetProps = Pick<ModalLayerProps, 'role' | 'aria-label' | 'children'> & {
  ref?: Ref<PVLModalSheetHandle>;
  /** For an owner that keeps the visibility itself, in place of the reference. */
  visible?: boolean;
  setVisible?: (visible: boolean) => void;
  /** Called each time the sheet has closed, whoever closed it. */
  onModalHide?: () => void;
  /**
   * Lets the panel grow into all the height that the screen's top padding leaves free, even when
   * its content is short.
   */
  fullHeight?: boolean;
  /**
   * Takes away the grab bar along with the swipe. The layer can still ask to close by its other
   * ways.
   */
  disableSwipe?: boolean;
};

/** Rises from the bottom, as high as its content, over the sheets that are already open. */
export function PVLModalSheet({
  ref,
  visible = false,
  setVisible,
  onModalHide,
  fullHeight = false,
  disableSwipe = false,
  children,
  ...layer
}: PVLModalSheetProps) {
  const { palette } = useContextTheme();
  const { bottom } = useLayerInsets();
  const { isKeyboardShown } = useContextKeyboard();
  const [isPresented, setIsPresented] = useState(false);
  // Clears both sources of visibility, because the sheet shows while either one is true. With
  // `visible` true, resetting only the inner state would leave it open.
  const dismiss = () => {
    setIsPresented(false);
    setVisible?.(false);
  };
  // The reference changes only the inner state: its `dismiss` does not call `setVisible`, so a
  // sheet held open by `visible` stays open.
  useImperativeHandle(ref, () => ({
    present: () => setIsPresented(true),
    dismiss: () => setIsPresented(false),
  }));

  return (
    <ModalLayer
      {...layer}
      visible={visible || isPresented}
      onClose={dismiss}
      onHidden={() => onModalHide?.()}
      backdropColor={palette.o1.raw}
      direction="down"
      canSwipe={!disableSwipe}
      style={styles.screen}
      panelStyle={[
        styles.panel,
        fullHeight && styles.fullHeight,
        { backgroundColor: palette.s1.raw, paddingBottom: isKeyboardShown ? 0 : bottom },
      ]}
    >
      {disableSwipe ? null : <PVLGrabModal />}
      {children}
    </ModalLayer>
  );
}

/** The small bar that says: this panel can be swiped away. */
export function PVLGrabModal() {
  return <PVLViewSurface themeShade="b1" style={styles.bar} />;
}

type PVLModalSwipeableProps = Pick<
  PVLModalBasicProps,
  'visible' | 'setVisible' | 'onModalHide' | 'style' | 'aria-label' | 'children'
>;

/** A panel at the bottom that a swipe down closes. */
export function PVLModalSwipeable({ style, children, ...overlay }: PVLModalSwipeableProps) {
  const { bottom } = useLayerInsets();
  const { isKeyboardShown } = useContextKeyboard();
  return (
    <PVLModalBasic {...overlay} swipeDirection="down" style={styles.screen}>
      <PVLViewSurface
        themeShade="s1"
        style={[styles.swipeable, { paddingBottom: isKeyboardShown ? 0 : bottom }, style]}
      >
        <PVLGrabModal />
        {children}
      </PVLViewSurface>
    </PVLModalBasic>
  );
}

/**
 * The 96 above keeps a strip of backdrop free over the tallest panel. In `swipeable`, `flexShrink`
 * and `maxHeight` hold long content within the space that remains.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end', paddingTop: 96 },
  panel: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  fullHeight: { flexGrow: 1 },
  bar: { width: 40, height: 3, margin: 8, alignSelf: 'center' },
  swipeable: {
    flexShrink: 1,
    maxHeight: '100%',
    borderRadius: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
});
