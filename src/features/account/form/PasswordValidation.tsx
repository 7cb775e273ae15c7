import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputText, type PVLInputTextProps } from '@/ui/pvl/inputs/PVLInputText';
import { checkPasswordCorrect } from './checkPasswordCorrect';
import { RulesValidation } from './RulesValidation';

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

const styles = StyleSheet.create({ column: { gap: 8 } });
