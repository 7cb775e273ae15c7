import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { useContextSession } from '@/app/session/session';
import { type CustomViewRecord, getClubsCustomView } from '@/stores/club/clubApi';
import { toClubColor } from '@/stores/club/clubColor';
import { isColor } from '@/ui/theme/colors';
import { useContextTheme as useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme as usePVLTheme } from '@/ui/theme/PVLThemeProvider';
import { type CustomView, parseCustomView } from './customView';
import { type CustomViewMap, getSurfaceColors } from './customViewMap';

const defaultView: CustomView = { ...parseCustomView(undefined), customLabels: {} };

const CustomViewContext = createContext(defaultView);

/** Hands a club's colours to both kits. A missing or unreadable one gives way to the edition's. */
function useClubColors() {
  const { setPaletteColors } = usePVLTheme();
  const { setThemeColor, setPaletteSecondaryColors } = useNVLTheme();
  return (themeColor?: unknown, switches?: CustomViewMap) => {
    const clubColor = typeof themeColor === 'string' ? toClubColor(themeColor) : undefined;
    const color = isColor(clubColor) ? clubColor : undefined;
    setPaletteColors(color ? { c1: { raw: color } } : null);
    setThemeColor(color);
    setPaletteSecondaryColors(
      switches?.system0PaletteColorOverload ?? null,
      getSurfaceColors(switches?.system0SecondaryColors),
    );
  };
}

type Props = {
  /** Called when the club's view is there, or cannot be had. */
  onInitialised?: (isInitialised: true) => void;
  children?: ReactNode;
};

/** Shapes the app as the main club wants it. The former club's view stays until the next is there. */
export function CustomViewProvider({ onInitialised, children }: Props) {
  const { mainClubId } = useContextSession();
  const [view, setView] = useState(defaultView);
  const showColors = useClubColors();

  const show = useEffectEvent((answer: CustomViewRecord[]) => {
    const record = Array.isArray(answer) ? answer[0] : undefined;
    const clubView = parseCustomView(record);
    setView(clubView);
    showColors(record?.themeColor, clubView.customViewMap);
  });
  const clearColors = useEffectEvent(() => showColors());
  // The login and the choice of a club stand outside of it, in the edition's colours.
  useLayoutEffect(() => () => clearColors(), []);
  const endWaiting = useEffectEvent(() => onInitialised?.(true));

  useEffect(() => {
    if (mainClubId === null) {
      clearColors();
      return;
    }
    const [answer, request] = getClubsCustomView(mainClubId);
    answer
      .then(show)
      .catch(() => {}) // The former view stays.
      .then(endWaiting);
    return () => request.abort();
  }, [mainClubId]);

  return <CustomViewContext value={view}>{children}</CustomViewContext>;
}

export const useContextCustomView = (): CustomView => use(CustomViewContext);
