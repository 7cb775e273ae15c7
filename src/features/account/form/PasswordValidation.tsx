import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputText, type PVLInputTextProps } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PasswordValidationProps = Pick<
  PVLInputTextProps,
  'ref' | 'label' | 'themeShade' | 'returnKeyType' | 'onSubmitEditing'
> & {
  defaultValue?: string | null;
  /** Gets the text once it keeps every rule, null before that. */
  onValueChange: (password: string | null) => void;
};

/** A new password, with the rules that it has yet to keep. */
export function PasswordValidation({
  label,
  defaultValue,
  onValueChange,
  ...input
}: PasswordValidationProps) {
  const { localText } = useTranslation('PasswordValidation');
  const [password, setPassword] = useState(defaultValue ?? '');
  const [isShown, setIsShown] = useState(false);

  const change = (typed: string) => {
    setPassword(typed);
    const isCorrect = Object.values(checkPasswordCorrect(typed)).every(Boolean);
    onValueChange(isCorrect ? typed : null);
  };

  return (
    <View style={styles.column}>
      <PVLInputText
        {...input}
        label={label ?? localText.labelPassword}
        value={password}
        onChangeText={change}
        secureTextEntry={!isShown}
        textContentType="newPassword"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        iconActionR={{
          name: isShown ? 'eye-off' : 'eye',
          'aria-label': localText.showPassword,
          'aria-pressed': isShown,
          onPress: () => setIsShown(!isShown),
        }}
      />
      <RulesValidation results={checkPasswordCorrect(password)} />
    </View>
  );
}

/** The rules of a new password, each with a mark once the typed text keeps it. */
function RulesValidation({ results }: { results: Record<PasswordRule, boolean> }) {
  const { localText } = useTranslation('PasswordValidation');
  return rules.map((rule) => (
    <View key={rule} style={styles.row}>
      {results[rule] ? (
        <PVLIcon name="check" themeShade="ss" />
      ) : (
        <PVLIcon name="close" themeShade="s1" odd="t3" />
      )}
      <PVLLabel flex={1}>{localText.rules[rule]}</PVLLabel>
    </View>
  ));
}

const passwordMinLength = 6;

/** What a new password must have, in the order in which it is listed. */
const rules = ['passwordLength'] as const;
type PasswordRule = (typeof rules)[number];

const checkPasswordCorrect = (password: string): Record<PasswordRule, boolean> => ({
  passwordLength: password.length >= passwordMinLength,
});

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
