import type { TextInputProps } from 'react-native';

const autoCompletes: { [type in NonNullable<TextInputProps['textContentType']>]?: AutoComplete } = {
  emailAddress: 'email',
  familyName: 'family-name',
  fullStreetAddress: 'street-address',
  givenName: 'given-name',
  name: 'name',
  newPassword: 'new-password',
  none: 'off',
  oneTimeCode: 'one-time-code',
  password: 'current-password',
  postalCode: 'postal-code',
  telephoneNumber: 'tel',
  username: 'username',
};
type AutoComplete = TextInputProps['autoComplete'];

/** Only one platform reads a field's content type: browsers and Android fill in by this instead. */
export const autoCompleteOf = (type: TextInputProps['textContentType']): AutoComplete =>
  type && autoCompletes[type];
