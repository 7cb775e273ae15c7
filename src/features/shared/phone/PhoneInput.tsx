/*
 * Edits a phone number, with the flag of its country beside it. State holds only "+" and digits;
 * the grouping with spaces is added for display and stripped again from each edit. The owner
 * therefore gets the plain form, whether or not the formatter has loaded.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import {
  cleanPhoneNumber,
  findCountry,
  maxCountryPhoneLength,
  toInternational,
} from './phoneNumbers';

type PhoneInputProps = {
  label?: string;
  /** Read once, when the field first shows. */
  defaultValue?: string | null;
  /** Called with "+" and digits: at mount, and after every edit. */
  onChangeText?(number: string): void;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Stands in while the digits match no country, as in an empty field.
 */
const whiteFlag = '\u{1F3F3}\uFE0F';

// The numbering plans are large, and the field works without them until they have arrived.
const loadFormatter = () =>
  import('libphonenumber-js').then(({ AsYouType }) => ({
    // `AsYouType` remembers the digits it was fed, so each call needs a new one; a shared one
    // would append the number to the last.
    format: (number: string) => new AsYouType().input(number),
  }));

export function PhoneInput({
  label,
  defaultValue,
  onChangeText,
  editable = true,
  style,
}: PhoneInputProps) {
  const { localText } = useTranslation('PhoneInput');
  // A stored "06 12 34 56 78" starts as "+33612345678".
  const [number, setNumber] = useState(() => toInternational(cleanPhoneNumber(defaultValue)));
  const formatter = useLoad(loadFormatter, []).value;
  const country = findCountry(number);

  // Tells the owner the cleaned form of the default value, which may differ from what it passed
  // in, before any edit.
  const reportFirst = useEffectEvent(() => onChangeText?.(number));
  useEffect(() => {
    reportFirst();
  }, []);

  // The text comes in with the spaces of the display. Clearing the field gives an empty string,
  // not a lone "+".
  const change = (text: string) => {
    const typed = toInternational(text);
    setNumber(typed);
    onChangeText?.(typed);
  };

  // The error waits for four characters, the longest dial code: "+26" may still become a known
  // one, "+262" no longer can.
  return (
    <View style={styles.row}>
      <PVLLabel aria-hidden style={[styles.flag, label ? styles.belowLabel : null]}>
        {country?.emoji ?? whiteFlag}
      </PVLLabel>
      <PVLInputText
        label={label}
        value={formatter?.format(number) ?? number}
        onChangeText={change}
        keyboardType="phone-pad"
        inputMode="tel"
        autoComplete="tel"
        textContentType="telephoneNumber"
        disabled={!editable}
        errorMessage={!country && number.length >= maxCountryPhoneLength && localText.wrongNumber}
        style={[styles.field, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  flag: { flexShrink: 0, fontSize: 24, lineHeight: 48 },
  belowLabel: { marginTop: 26 },
  field: { flex: 1 },
});
