/*
 * Offers the choices of mode, club colour, text size and language as groups of radio buttons. Text
 * size belongs to the caller; the other three go to the theme and translation contexts, so their
 * providers must be above. Only the club colour is kept here, through useKept.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextTheme as useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme as usePVLTheme } from '@/ui/theme/PVLThemeProvider';
import { useKept } from './useKept';

/** One of each kind: the edition's own, a dark one and a bright one. */
const clubColors = { Edition: '', Navy: '#1e2a78', Yellow: '#ffd60a' };
const modes = { Light: 'light', Dark: 'dark' } as const;
const textSizes = { '100 %': 1, '130 %': 1.3, '200 %': 2 };
const languages = { EN: 'en-GB', FR: 'fr-FR', ES: 'es-ES', PT: 'pt-PT' } as const;

type SwitchesProps = { textSize: number; setTextSize: (size: number) => void };

/** Changes how all components are rendered. */
export function Switches({ textSize, setTextSize }: SwitchesProps) {
  const { modeTheme, setSelectedTheme, setPaletteColors } = usePVLTheme();
  const { setThemeColor } = useNVLTheme();
  const { language, setCurrentLocale } = useTranslation();
  const [clubColor, setClubColor] = useKept('clubColor', '');

  // Reads the current setters without making them dependencies of the effect, which therefore runs
  // on mount and whenever the colour changes.
  const showColor = useEffectEvent((color: string) => {
    // An empty string stands for no override and becomes null in both themes; '#ffd60a' is given
    // to both.
    setPaletteColors(color ? { c1: { raw: color } } : null);
    setThemeColor(color || null);
  });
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
 * Generic, so that each group hands back the type of its own choices. The shared name makes the
 * browser treat the buttons as one group, and === decides which is checked.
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
