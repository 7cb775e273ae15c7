import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getFocused, returnFocus } from '@/platform/screenFocus';
import { outOfReach } from '@/ui/shared/touch/PressReach';

type LayerEntry = { id: string; element: ReactNode; opener: unknown };

type LayerHostValue = {
  /** Renders the element above everything shown before; a known id keeps its place. */
  put: (id: string, element: ReactNode) => void;
  remove: (id: string) => void;
};

export const LayerHostContext = createContext<LayerHostValue | undefined>(undefined);

export const HostInsetsContext = createContext<EdgeInsets | null>(null);

/** Whether nothing lies above: only then does a layer take the back button. */
export const IsOnTopContext = createContext(true);

/**
 * The place where the dialogs opened below it are rendered: above its children, the latest on top.
 * Only the topmost layer can be reached, by touch, by keyboard and by a screen reader.
 */
export function LayerHost({ children }: { children?: ReactNode }) {
  const isHostOnTop = use(IsOnTopContext);
  const insets = use(SafeAreaInsetsContext);
  const [layers, setLayers] = useState<readonly LayerEntry[]>([]);
  const [host] = useState<LayerHostValue>(() => ({
    put: (id, element) => {
      const opener = getFocused();
      setLayers((present) =>
        present.some((layer) => layer.id === id)
          ? present.map((layer) => (layer.id === id ? { ...layer, element } : layer))
          : [...present, { id, element, opener }],
      );
    },
    remove: (id) => setLayers((present) => present.filter((layer) => layer.id !== id)),
  }));

  const isOnTop = (index: number) => index === layers.length - 1;
  return (
    <LayerHostContext value={host}>
      <View style={styles.host}>
        <Reach isOnTop={isOnTop(-1)} isHostOnTop={isHostOnTop}>
          <HostInsetsContext value={insets}>{children}</HostInsetsContext>
        </Reach>
        {layers.map(({ id, element, opener }, index) => (
          <Reach key={id} isOnTop={isOnTop(index)} isHostOnTop={isHostOnTop} isLayer>
            <FocusReturn to={opener} />
            {element}
          </Reach>
        ))}
      </View>
    </LayerHostContext>
  );
}

type ReachProps = {
  isOnTop: boolean;
  isHostOnTop: boolean;
  isLayer?: boolean;
  children: ReactNode;
};

/** Keeps its content from being reached while another layer lies above it. */
function Reach({ isOnTop, isHostOnTop, isLayer = false, children }: ReachProps) {
  return (
    <View {...outOfReach(!isOnTop)} style={isLayer ? StyleSheet.absoluteFill : styles.host}>
      <IsOnTopContext value={isOnTop && isHostOnTop}>{children}</IsOnTopContext>
    </View>
  );
}

function FocusReturn({ to }: { to: unknown }) {
  useLayoutEffect(
    () => () => {
      // What lies behind can take the focus once this change has been rendered.
      queueMicrotask(() => returnFocus(to));
    },
    [to],
  );
  return null;
}

const styles = StyleSheet.create({ host: { flex: 1 } });
