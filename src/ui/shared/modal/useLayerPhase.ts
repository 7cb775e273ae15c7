import { useEffect, useEffectEvent, useState } from 'react';

/** How long a layer takes to leave the screen. */
export const closingTime = 200;

type LayerPhase = 'hidden' | 'open' | 'closing' | 'gone';

/**
 * Keeps a closing layer mounted until its animation has ended, then calls `onHidden`. A timer tells
 * the end: an animation that is cut short never reports one in some browsers.
 */
export function useLayerPhase(visible: boolean, onHidden: () => void): LayerPhase {
  const [phase, setPhase] = useState<LayerPhase>('hidden');
  if (visible && phase !== 'open') setPhase('open');
  if (!visible && phase === 'open') setPhase('closing');

  const reportHidden = useEffectEvent(onHidden);
  useEffect(() => {
    if (phase !== 'closing' && phase !== 'gone') return;
    const goOn = () => {
      if (phase === 'closing') return setPhase('gone');
      // Nothing of the layer is left on the screen now.
      setPhase('hidden');
      reportHidden();
    };
    const timer = setTimeout(goOn, phase === 'closing' ? closingTime : 0);
    return () => clearTimeout(timer);
  }, [phase]);

  return phase;
}
