import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { isTemporaryFailure } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { takeStartAnswer } from '@/stores/startAnswers';
import { isColor } from '@/ui/theme/colors';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { getClubsCustomView, toClubColor } from './clubApi';
import {
  type CustomView,
  type CustomViewMap,
  getReadableColors,
  parseCustomView,
} from './customView';

const defaultView: CustomView = { ...parseCustomView(undefined), customLabels: {} };

type ShownView = CustomView & {
  /** The main club's own view is still being asked for. */
  isPending: boolean;
};

const CustomViewContext = createContext<ShownView>({ ...defaultView, isPending: false });

/** Hands a club's colours to both kits. A missing or unreadable one gives way to the edition's. */
function useClubColors() {
  const { setPaletteColors } = useContextTheme();
  const { setThemeColor, setPaletteSecondaryColors } = useNVLTheme();
  return (themeColor?: unknown, switches?: CustomViewMap) => {
    const clubColor = toClubColor(themeColor);
    const color = isColor(clubColor) ? clubColor : undefined;
    setPaletteColors(color ? { c1: { raw: color } } : null);
    setThemeColor(color);
    setPaletteSecondaryColors(
      switches?.system0PaletteColorOverload ?? null,
      getReadableColors(switches?.system0SecondaryColors),
    );
  };
}

type Props = {
  /** Called when the club's view is there, or cannot be had. */
  onInitialised?: (isInitialised: true) => void;
  children?: ReactNode;
};

const loadView = (clubId: string) =>
  mapAnswer(takeStartAnswer('customView') ?? getClubsCustomView(clubId), ([record]) => ({
    clubId,
    themeColor: record?.themeColor,
    view: parseCustomView(record),
  }));

/** Shapes the app as the main club wants it. The former club's view stays until the next is there. */
export function CustomViewProvider({ onInitialised, children }: Props) {
  const { mainClubId } = useContextSession();
  const { value, error, isLoading } = useLoad(
    () => (mainClubId === null ? null : loadView(mainClubId)),
    [mainClubId],
    { keepsValue: true, retriesOffline: true },
  );

  const showColors = useEffectEvent(useClubColors());
  const colored = mainClubId === null ? undefined : value;
  useLayoutEffect(() => showColors(colored?.themeColor, colored?.view.customViewMap), [colored]);
  // The login and the choice of a club stand outside of it, in the edition's colours.
  useLayoutEffect(() => () => showColors(), []);

  const endWaiting = useEffectEvent(() => onInitialised?.(true));
  useEffect(() => {
    if (mainClubId !== null && !isLoading) endWaiting();
  }, [mainClubId, isLoading]);

  const isPending = value?.clubId !== mainClubId && (isLoading || isTemporaryFailure(error));
  const view = { ...(value?.view ?? defaultView), isPending };
  return <CustomViewContext value={view}>{children}</CustomViewContext>;
}

export const useContextCustomView = (): ShownView => use(CustomViewContext);
