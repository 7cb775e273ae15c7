import { PVLInputText, type PVLInputTextProps } from '@/ui/pvl/inputs/PVLInputText';

/** The address that names an account. Password managers keep the password under it. */
export function EmailInput(props: PVLInputTextProps) {
  return (
    <PVLInputText
      keyboardType="email-address"
      textContentType="emailAddress"
      autoComplete="username"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      {...props}
    />
  );
}
