/*
 * Suggests addresses while the member types and hands over the details of the chosen one. Typing
 * sets both `text`, which the field shows, and `searched`, which an effect turns into a request
 * after a pause. Choosing fills `text` but empties `searched`, so the chosen address is not
 * searched again, and then asks for the details. A newer search or choice aborts the one before
 * it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { addAlpha } from '@/ui/theme/colors';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import {
  getPlaceDetails,
  type PlaceDetails,
  type PlaceSuggestion,
  searchPlaces,
} from './placesSearch';

type PVLAddressPickerProps = {
  /** Called once per chosen suggestion, with null when the service has no details of it. */
  addressSelected?: (details: PlaceDetails | null) => void;
  /**
   * Also serves as the field's accessible name.
   */
  placeholder?: string;
  themeShade?: PVLShade;
  themeShadeAlt?: PVLShade;
};

const minimumLength = 3;
/** One request for a word typed at a stretch, not one a letter. */
const typingPauseInMs = 250;

export function PVLAddressPicker({
  addressSelected,
  placeholder,
  themeShade = 's1',
  themeShadeAlt,
}: PVLAddressPickerProps) {
  const { palette } = useContextTheme();
  const shade = themeShadeAlt ?? themeShade;
  const { raw, on } = palette[shade];
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  // Aborts the running details request; undefined until a first suggestion is chosen.
  const cancelDetails = useRef<() => void>(undefined);

  // The ref is read at unmount, so the latest request is aborted, not the one known at mount.
  useEffect(() => () => cancelDetails.current?.(), []);

  useEffect(() => {
    if (searched.length < minimumLength) return;
    // Does nothing until the pause is over, because there is no request to abort before that.
    let cancel = () => {};
    const pause = setTimeout(() => {
      const [answer, request] = searchPlaces(searched);
      // Aborting is not enough alone: an answer may already have arrived, so `aborted` is checked
      // again before it is used.
      cancel = () => request.abort();
      answer.then(
        (found) => !request.signal.aborted && setSuggestions(found),
        () => {}, // The member may type on.
      );
    }, typingPauseInMs);
    return () => {
      clearTimeout(pause);
      cancel();
    };
  }, [searched]);

  const type = (typed: string) => {
    setText(typed);
    setSearched(typed);
    // Below three letters the list goes at once. From three on, the old suggestions stay until new
    // ones replace them.
    if (typed.length < minimumLength) setSuggestions([]);
  };

  const choose = ({ description, place_id }: PlaceSuggestion) => {
    setText(description);
    // Runs the search effect's cleanup, so a late answer cannot reopen the list after the choice.
    setSearched('');
    setSuggestions([]);
    // After two quick choices, only the second may report its details.
    cancelDetails.current?.();
    const [answer, request] = getPlaceDetails(place_id);
    cancelDetails.current = () => request.abort();
    answer.then(
      (details) => !request.signal.aborted && addressSelected?.(details),
      () => {}, // Without details there is nothing to fill in: the member writes the address.
    );
  };

  return (
    <View>
      <TextInput
        aria-label={placeholder}
        autoComplete="off"
        autoCorrect={false}
        placeholder={placeholder}
        placeholderTextColor={addAlpha(on, 0.54)}
        value={text}
        onChangeText={type}
        style={[styles.field, { color: on, backgroundColor: raw }]}
      />
      <View aria-live="polite" style={suggestions.length > 0 && styles.suggestions}>
        {suggestions.map((suggestion) => (
          <Touchable
            key={suggestion.place_id}
            role="button"
            onPress={() => choose(suggestion)}
            style={[styles.row, { backgroundColor: raw, borderColor: palette.b1.raw }]}
          >
            <PVLLabel themeShade={shade}>{suggestion.description}</PVLLabel>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#acacac',
    borderRadius: 12,
    fontFamily: foundFontFamily(),
    fontSize: 14,
  },
  suggestions: { marginTop: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 14,
    paddingVertical: 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
