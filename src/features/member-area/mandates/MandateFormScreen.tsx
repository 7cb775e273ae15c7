import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { AreaScreen } from '../common/AreaScreen';
import { formatDay } from '../common/dates';
import { useMandateForm } from './useMandateForm';

const fields = [
  { name: 'holder', label: 'accountOwner', autoCapitalize: 'words' },
  { name: 'iban', label: 'IBAN', autoCapitalize: 'characters' },
  { name: 'bic', label: 'BIC', autoCapitalize: 'characters' },
  { name: 'bank', label: 'bank', autoCapitalize: 'words' },
] as const;

const buttonTitles = {
  CREATE: 'continue',
  SENDCODE: 'receiveCode',
  SIGN: 'sign',
  DISPLAY: null,
  INACTIVE: null,
} as const;

const DateField = ({ label, date }: { label: string; date: string }) => (
  <PVLInputText disabled label={label} value={formatDay(date, 'DD/MM/YYYY')} />
);

export function MandateFormScreen({ route, navigation }: ScreenProps<'MandateFormScreen'>) {
  const { localText } = useTranslation('MandateDetailScreen');
  const routeToReturn = route.params?.routeToReturn;
  const leave = () => {
    // If the member has gone back past the cart, it would take the place of their present screen.
    if (!navigation.isFocused()) return;
    if (routeToReturn === 'ShopCartResamaniaScreen') navigation.popTo(routeToReturn);
    else navigation.popTo('MemberAreaHomeScreen', { shouldReload: true });
  };
  const form = useMandateForm(route.params?.mandate, routeToReturn && leave);
  const { state, mandate } = form;
  const buttonTitle = buttonTitles[state];

  return (
    <AreaScreen isLoading={form.isBusy}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <PVLLabel odd="t2">{localText.information}</PVLLabel>
        {fields.map(({ name, label, autoCapitalize }) => (
          <PVLInputText
            key={name}
            label={localText[label]}
            placeholder={state === 'CREATE' ? localText[`${label}PlaceHolder`] : undefined}
            value={form.details[name] ?? ''}
            onChangeText={(text) => form.edit({ [name]: text })}
            disabled={state !== 'CREATE'}
            selectTextOnFocus={state === 'CREATE' && mandate !== undefined}
            autoCapitalize={autoCapitalize}
            autoCorrect={false}
          />
        ))}
        {mandate?.signedAt ? (
          <DateField label={localText.signedAt} date={mandate.signedAt} />
        ) : (
          <View style={styles.notice}>
            <PVLIcon name="message-badge" size={24} odd="t2" />
            <PVLLabel odd="t2" textAlign="center">
              {localText.bottomText}
            </PVLLabel>
          </View>
        )}
        {mandate?.validThrough ? (
          <DateField label={localText.validThrough} date={mandate.validThrough} />
        ) : null}
        {state === 'SIGN' ? (
          <PVLInputText
            autoFocus
            label={localText.authCode}
            placeholder={localText.authCodePlaceHolder}
            onChangeText={form.setCode}
            onSubmitEditing={form.proceed}
            keyboardType="numeric"
            textContentType="oneTimeCode"
            autoComplete="one-time-code"
            autoCapitalize="none"
            autoCorrect={false}
          />
        ) : null}
      </ScrollView>
      {buttonTitle ? (
        <ViewKeyboardHider>
          <PVLButton
            tag="p"
            size="xl"
            title={localText[buttonTitle]}
            disabled={!form.canProceed || form.isBusy}
            onPress={form.proceed}
          />
        </ViewKeyboardHider>
      ) : null}
    </AreaScreen>
  );
}

const styles = StyleSheet.create({
  form: { ...formColumn, gap: 16, padding: 16 },
  notice: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
