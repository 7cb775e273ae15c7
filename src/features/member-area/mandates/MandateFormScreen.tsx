/*
 * Shows one mandate as a form and takes it through creation, an SMS code and the signature. The
 * screen holds no state itself: `useMandateForm` keeps the mandate as the server has it, the typed
 * details, the id of the signature request and the code. `getFormState` derives from the mandate
 * and the request id which fields can be edited and what the one button says. A press runs
 * `proceed`, whose request changes that state and so brings up the next step. Creation and signing
 * pass `sendOnce` a lookup as well, which searches the server for a result that is already there.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isServerError, isTemporaryFailure } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type BankDetails,
  type Mandate,
  mandateCreate,
  mandateFinishValidationCreate,
  mandateGet,
  mandateSearchByClub,
  mandateValidationCreate,
} from '@/stores/member-area/paymentApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { retractToast, showToast } from '@/ui/shared/toast/toast';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId, useHomeReload } from '../common/area';
import { formatDay } from '../common/dates';
import { findUnsigned, getFormState, listMissing, toMandateBody } from './mandateRules';

/**
 * `label` does two jobs: it is the key of the field's text and the stem of its placeholder's key,
 * so "IBAN" also needs "IBANPlaceHolder". `name` has to be a key of the bank details, because
 * `edit` writes under it.
 */
const fields = [
  { name: 'holder', label: 'accountOwner', autoCapitalize: 'words' },
  { name: 'iban', label: 'IBAN', autoCapitalize: 'characters' },
  { name: 'bic', label: 'BIC', autoCapitalize: 'characters' },
  { name: 'bank', label: 'bank', autoCapitalize: 'words' },
] as const;

/**
 * With null there is neither a button nor the foot around it, so a signed mandate can be read but
 * offers no next step.
 */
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
    if (!routeToReturn || !navigation.isFocused()) return;
    // Merged, since the home knows by a parameter that it has to load again.
    navigation.popTo(routeToReturn, undefined, { merge: true });
  };
  // Without a route to return to, the hook gets no callback. It then stays on the form after the
  // signature and loads the signed mandate.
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
      </ScrollView>
      {buttonTitle ? (
        <ScreenFoot>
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
              style={styles.code}
            />
          ) : null}
          <ViewKeyboardHider>
            <PVLButton
              tag="p"
              size="xl"
              title={localText[buttonTitle]}
              disabled={!form.canProceed || form.isBusy}
              onPress={form.proceed}
            />
          </ViewKeyboardHider>
        </ScreenFoot>
      ) : null}
    </AreaScreen>
  );
}

/** Takes a mandate from its bank details over the SMS code to its signature. */
function useMandateForm(opened: Mandate | undefined, onSigned?: () => void) {
  const { localText } = useTranslation('MandateDetailScreen');
  const clubId = useClubId();
  const reloadHome = useHomeReload();
  const [mandate, setMandate] = useState(opened);
  // Kept apart from `mandate`, although both start from the opened one. If typing changed
  // `mandate`, filling in a missing BIC would turn "CREATE" into "SENDCODE" before the BIC had
  // been posted.
  const [details, setDetails] = useState<BankDetails | undefined>(opened);
  // Lives as long as this form: a mandate that is left unsigned and opened again starts at
  // "SENDCODE" and needs a new code.
  const [signatureRequestId, setSignatureRequestId] = useState<string>();
  const [code, setCode] = useState<string | null>(null);
  const state = getFormState(mandate, signatureRequestId);
  const fail = (text: string) => {
    void showToast(text);
    // It may only be the response that was lost: the home tells whether there is a new mandate.
    reloadHome();
  };

  // An untouched new form has no `details` yet and so does not complain. An opened mandate without
  // a BIC gives ['noBic'] and is told of it at once.
  const missing = state === 'CREATE' && details ? listMissing(details) : [];
  const missingText = missing.map((key) => localText[key]).join('\n');
  // `details` is a dependency too, so the toast comes again with a further edit that leaves the
  // same field empty.
  useEffect(() => {
    if (details && missingText) void showToast(missingText);
  }, [details, missingText]);
  // Takes the toast back when its text no longer holds or the form closes. React runs this cleanup
  // before the new effects, so the old text goes before the next one is shown.
  useEffect(() => () => retractToast(missingText), [missingText]);

  const [create, isCreating] = useAction(
    async () => {
      const body = toMandateBody(details ?? {});
      // The club id is part of the key, so the same bank details at two clubs count as two
      // requests. The lookup compares with `body` and not with the typed text, from which the
      // spaces have yet to be removed.
      const id = await sendOnce(
        `mandate ${clubId} ${JSON.stringify(body)}`,
        () => mandateCreate(clubId, body),
        () => mapAnswer(mandateSearchByClub(clubId), (mandates) => findUnsigned(mandates, body)),
      )[0];
      // The posted details are complete, so this leads to "SENDCODE", and from then on the form
      // shows them instead of the typed ones.
      setMandate({ ...body, id });
      reloadHome();
    },
    () => fail(localText.error),
  );

  const [requestCode, isRequesting] = useAction(
    async (id: string) => {
      // Storing the id is what turns "SENDCODE" into "SIGN" and brings up the field for the code.
      setSignatureRequestId((await mandateValidationCreate(clubId, id)[0]).id);
      void showToast(localText.successSendCode);
    },
    (error) => showToast((isServerError(error) && error.message) || localText.error),
  );

  const [sign, isSigning] = useAction(
    async (unsigned: Mandate, requestId: string) => {
      // The lookup gives undefined for a mandate without a signature, which stands for "not
      // found". The result itself is not used, hence `unknown`.
      await sendOnce<unknown>(
        `signature ${unsigned.id}`,
        () => mandateFinishValidationCreate(clubId, requestId, code),
        () => mapAnswer(mandateGet(clubId, unsigned.id), ({ signedAt }) => signedAt || undefined),
      )[0];
      void showToast(localText.successValidation);
      // The phone's time stands in until the server's mandate arrives, so that the form leaves
      // "SIGN" immediately.
      setMandate({ ...unsigned, signedAt: new Date().toISOString() });
      reloadHome();
      if (onSigned) return onSigned();
      // Has its own failure handler. Otherwise a failed loading would reach the one below and
      // could be reported as an invalid code, although the signature was accepted.
      await mandateGet(clubId, unsigned.id)[0].then(setMandate, toastOnFailure(localText.error));
    },
    (error) => fail(isTemporaryFailure(error) ? localText.error : localText.invalidValidationCode),
  );

  // Also runs when the code is submitted from the keyboard. Without a mandate the state is
  // "CREATE" anyway; the second condition lets the compiler know that `mandate` exists below.
  const proceed = () => {
    if (state === 'CREATE' || !mandate) create();
    else if (signatureRequestId) sign(mandate, signatureRequestId);
    else requestCode(mandate.id);
  };

  // `canProceed` looks at the typed details even after "CREATE", where they stay filled. It does
  // not look at the code.
  return {
    state,
    mandate,
    details: (state === 'CREATE' ? details : mandate) ?? {},
    // Merges into the latest details, so two changes before the next render are both kept.
    edit: (change: BankDetails) => setDetails((last) => ({ ...last, ...change })),
    setCode,
    proceed,
    canProceed: listMissing(details ?? {}).length === 0,
    isBusy: isCreating || isRequesting || isSigning,
  };
}

const styles = StyleSheet.create({
  form: { ...formColumn, gap: 16, padding: 16 },
  code: { ...formColumn, padding: 16 },
  notice: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
