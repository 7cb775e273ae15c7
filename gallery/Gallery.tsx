/*
 * Shows the app's components in a browser, one example at a time, with each of its states on a
 * sheet of its own. The hash of the address decides which example is shown, and the search only
 * narrows the links beside it. Text size is held by Gallery and reaches the sheets through a
 * context, while mode, club colour and language are set in the app's own theme and translation
 * contexts, which must therefore surround Gallery. Text size and club colour are kept in local
 * storage.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import {
  type ReactElement,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/app/CrashReporter';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useNavigationTheme } from '@/ui/theme/useNavigationTheme';
import { buttons } from './examples/buttons';
import { dialogs } from './examples/dialogs';
import { headers } from './examples/headers';
import { inputs } from './examples/inputs';
import { lists } from './examples/lists';
import { nvlBasics } from './examples/nvl/basics';
import { nvlEditors } from './examples/nvl/editors';
import { nvlTiles } from './examples/nvl/tiles';
import { pictures } from './examples/pictures';
import { smallPieces } from './examples/smallPieces';
import { surfaces } from './examples/surfaces';
import { texts } from './examples/texts';
import { phoneScreen, TextSizeContext } from './phone';
import type { Topic } from './Topic';

/**
 * The order here is the order of the navigation, and the first example of the first topic is shown
 * when the address names none.
 */
const topics: Topic[] = [
  texts,
  buttons,
  inputs,
  surfaces,
  dialogs,
  lists,
  headers,
  pictures,
  smallPieces,
  nvlBasics,
  nvlTiles,
  nvlEditors,
];

/**
 * Taken from all topics rather than from the search result, so the open example stays while
 * someone types. Names serve as addresses, so of two equal names only the first could be reached.
 */
const allExamples = topics.flatMap(({ examples }) => examples);

/**
 * Kept outside the component because useSyncExternalStore subscribes anew whenever it is given
 * another function.
 */
const followAddress = (listener: () => void) => {
  addEventListener('hashchange', listener);
  return () => removeEventListener('hashchange', listener);
};

/**
 * Every word has to occur somewhere in the topic's title or the example's name, in any order and
 * case. Under "Buttons", "butt icon" finds PVLButtonIcon but not PVLButtonRound. An empty search
 * splits into one empty word, which every text includes, so everything is found.
 */
function find(search: string): Topic[] {
  const words = search.toLowerCase().split(/\s+/);
  const matches = (text: string) => words.every((word) => text.toLowerCase().includes(word));
  // Topics left without examples are dropped, so the first topic found has at least one example to
  // open on Enter.
  return topics
    .map(({ title, examples }) => ({
      title,
      examples: examples.filter(({ name }) => matches(`${title} ${name}`)),
    }))
    .filter(({ examples }) => examples.length > 0);
}

/**
 * Choosing an example means changing the hash; the subscription to it then renders the page again.
 * The key of a sheet contains the example's name, so a state with the same title in another
 * example starts afresh.
 */
export function Gallery() {
  const address = useSyncExternalStore(followAddress, () =>
    decodeURIComponent(location.hash.slice(1)),
  );
  const example = allExamples.find(({ name }) => name === address) ?? allExamples[0];
  const [search, setSearch] = useState('');
  const [textSize, setTextSize] = useKept('textSize', 1);
  const found = find(search);

  return (
    <div className="gallery">
      <nav>
        <form
          onSubmit={(event) => {
            // Without this the browser would submit the form and load the page again. Enter opens
            // the first match instead.
            event.preventDefault();
            const first = found[0]?.examples[0];
            if (first) location.hash = first.name;
          }}
        >
          <input
            type="search"
            aria-label="Search a component"
            placeholder="Search a component"
            // biome-ignore lint/a11y/noAutofocus: whoever opens the gallery looks for something
            autoFocus
            value={search}
            onChange={({ target }) => setSearch(target.value)}
          />
        </form>
        {found.map(({ title, examples }) => (
          <section key={title}>
            <h2>{title}</h2>
            {examples.map(({ name }) => (
              <a
                key={name}
                href={`#${name}`}
                aria-current={name === example?.name ? 'page' : undefined}
              >
                {name}
              </a>
            ))}
          </section>
        ))}
        {found.length === 0 ? <p>No component of this name.</p> : null}
      </nav>
      <main>
        <header>
          <h1>{example?.name}</h1>
          <Switches textSize={textSize} setTextSize={setTextSize} />
        </header>
        <TextSizeContext value={textSize}>
          <div className="sheets">
            {Object.entries(example?.states ?? {}).map(([title, State]) => (
              <Sheet key={`${example?.name} ${title}`} title={title} isScreen={example?.isScreen}>
                <State />
              </Sheet>
            ))}
          </div>
        </TextSizeContext>
      </main>
    </div>
  );
}

/** A choice that outlives a reload. */
function useKept<Value>(name: string, initialValue: Value) {
  const key = `gallery ${name}`;
  // Storage is read once, when the component mounts. Two components that use the same name would
  // each hold their own value until the next mount.
  const [value, setValue] = useState<Value>(() => {
    const kept = localStorage.getItem(key);
    // Null means that nothing was ever stored. A kept empty string is stored as two quotation
    // marks, so it is not mistaken for that.
    return kept === null ? initialValue : JSON.parse(kept);
  });
  // Writes to storage and state together; the value has to survive JSON, as the strings and
  // numbers used here do.
  const keep = (next: Value) => {
    localStorage.setItem(key, JSON.stringify(next));
    setValue(next);
  };
  return [value, keep] as const;
}

type SheetProps = { title: string; isScreen?: boolean; children: ReactElement };

/** One state on the app's own surface, as wide as a phone. */
function Sheet({ title, isScreen = false, children }: SheetProps) {
  // Read from the theme, so the surface changes along with the mode.
  const { palette } = useContextTheme();
  return (
    <figure>
      <figcaption>{title}</figcaption>
      <div
        className={isScreen ? 'sheet screen' : 'sheet'}
        style={{ backgroundColor: palette.s1.raw, ...(isScreen && phoneScreen) }}
      >
        {/* React has already told the console; the other states stay. */}
        <ErrorBoundary onError={() => {}}>
          {isScreen ? <Screen>{children}</Screen> : children}
        </ErrorBoundary>
      </div>
    </figure>
  );
}

/**
 * Created once for all screens; doing it while rendering would give new component types each time
 * and throw away the state of what is inside.
 */
const Stack = createStackNavigator();

/**
 * Each screen gets its own modal provider and navigation container, so a dialog or a step in one
 * state leaves the others alone. The containers do not touch the document title, which they would
 * otherwise all try to set.
 */
function Screen({ children }: Pick<SheetProps, 'children'>) {
  const theme = useNavigationTheme();
  const stackOptions = useStackOptions({ headerShown: false });
  return (
    <SafeAreaProvider>
      <ModalProvider>
        <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
          <Stack.Navigator {...stackOptions}>
            <Stack.Screen name="Screen">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ModalProvider>
    </SafeAreaProvider>
  );
}

/** One of each kind: the edition's own, a dark one and a bright one. */
const clubColors = { Edition: '', Navy: '#1e2a78', Yellow: '#ffd60a' };
/**
 * The constant types keep the exact words, so that the setter receives 'light' or 'dark' and not
 * just any string.
 */
const modes = { Light: 'light', Dark: 'dark' } as const;
const textSizes = { '100 %': 1, '130 %': 1.3, '200 %': 2 };
const languages = { EN: 'en-GB', FR: 'fr-FR', ES: 'es-ES', PT: 'pt-PT' } as const;

type SwitchesProps = { textSize: number; setTextSize: (size: number) => void };

/** Changes how all components are rendered. */
function Switches({ textSize, setTextSize }: SwitchesProps) {
  const { modeTheme, setSelectedTheme, setPaletteColors } = useContextTheme();
  const { setThemeColor } = useNVLTheme();
  const { language, setCurrentLocale } = useTranslation();
  const [clubColor, setClubColor] = useKept('clubColor', '');

  // An effect event sees the latest setters without being a dependency, so the effect below runs
  // for a new colour and not for a new setter.
  const showColor = useEffectEvent((color: string) => {
    // Both themes have to be told. '#1e2a78' becomes the c1 colour of one and the theme colour of
    // the other; the empty choice gives null to both, which takes the override away.
    setPaletteColors(color ? { c1: { raw: color } } : null);
    setThemeColor(color || null);
  });
  // Also runs on mount, which is how a colour kept from an earlier visit gets applied.
  useEffect(() => showColor(clubColor), [clubColor]);

  return (
    <div className="switches">
      <Switch name="Mode" choices={modes} value={modeTheme} onChange={setSelectedTheme} />
      <Switch name="Club colour" choices={clubColors} value={clubColor} onChange={setClubColor} />
      <Switch name="Text size" choices={textSizes} value={textSize} onChange={setTextSize} />
      <Switch name="Language" choices={languages} value={language} onChange={setCurrentLocale} />
    </div>
  );
}

type SwitchProps<Value> = {
  name: string;
  choices: Record<string, Value>;
  value: Value;
  onChange: (value: Value) => void;
};

/**
 * The comma after Value lets a TSX file read this as a type parameter and not as a tag. Choices
 * are compared with ===, so they should be plain strings or numbers; a value outside the choices
 * leaves every button unchecked.
 */
const Switch = <Value,>({ name, choices, value, onChange }: SwitchProps<Value>) => (
  <fieldset>
    <legend>{name}</legend>
    {Object.entries(choices).map(([label, choice]) => (
      <label key={label}>
        <input
          type="radio"
          name={name}
          checked={choice === value}
          onChange={() => onChange(choice)}
        />
        {label}
      </label>
    ))}
  </fieldset>
);
