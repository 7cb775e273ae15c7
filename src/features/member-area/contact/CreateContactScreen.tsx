/*
 * Lets a member without a contact at the club create one from their athlete account. The screen
 * first loads the athlete, then a wizard copies it into a form, collects what is missing over
 * three steps and sends it. After sending, it asks the gate, through the context declared here,
 * whether the contact now exists. It does not navigate away itself.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createScreenContext, useProvided } from '@/app/contexts';
import { isServerError, type RequestPair } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { birthdateValidationRuleIso } from '@/app/validation';
import { PhoneInput } from '@/features/shared/phone/PhoneInput';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Athlete } from '@/stores/account/athleteApi';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { contactResamaniaCreate } from '@/stores/member-area/memberAreaApi';
import { PVLInputDate } from '@/ui/pvl/dates/PVLInputDate';
import { PVLAddressPicker } from '@/ui/pvl/forms/PVLAddressPicker';
import type { PlaceDetails } from '@/ui/pvl/forms/placesSearch';
import { UXWendrel } from '@/ui/pvl/forms/UXWendrel';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { showToast } from '@/ui/shared/toast/toast';
import { useClubId } from '../common/area';
import { formatDay } from '../common/dates';
import { type ContactForm, checkValidForm, readPlace, toContact } from './contactForm';

export function CreateContactScreen() {
  const { localText } = useTranslation('General');
  const { getStoreAthlete } = useStoreAthlete();
  // The wizard mounts only once the athlete is there, because its form takes its starting values
  // from it.
  const load = useLoad(() => getStoreAthlete(), [], {
    onError: () => showToast(localText.error),
  });

  return (
    <PVLScreen themeShade="s1">
      {load.value ? <ContactWizard athlete={load.value} /> : <LoadState load={load} />}
    </PVLScreen>
  );
}

/**
 * Maps the server's refusal codes to text keys of the wizard's translations.
 */
const refusals = [
  { code: 'paramsValidationEmail', key: 'contactErrorEmail' },
  { code: 'paramsValidationAddress', key: 'contactErrorAdress' },
  { code: 'paramsValidationPhone', key: 'paramsValidationPhone' },
] as const;

/**
 * A server error with the code paramsValidationEmail gives contactErrorEmail. An unlisted code, or
 * an error that is not from the server, falls back to contactError.
 */
const getRefusalKey = (error: unknown) =>
  refusals.find(({ code }) => isServerError(error) && code === error.error)?.key ?? 'contactError';

/**
 * Taps on controls still work while the keyboard is open, which spares the member a first tap just
 * to close it.
 */
function Step({ title, text, children }: { title: string; text: string; children: ReactNode }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.step}>
      <View style={styles.group}>
        <PVLLabel tag="h5" headingLevel={1}>
          {title}
        </PVLLabel>
        <PVLLabel odd="t2">{text}</PVLLabel>
      </View>
      {children}
    </ScrollView>
  );
}

/**
 * Whether the birth date is asked depends on the athlete, not on the form; otherwise the field
 * would vanish as soon as a date is picked.
 */
function ContactWizard({ athlete }: { athlete: Athlete }) {
  const { localText } = useTranslation('CreateContactScreen');
  const clubId = useClubId();
  const { reloadContact } = useContextMemberAreaNoAccount();
  // The athlete is only the initial value: a later change to it does not overwrite what was typed.
  const [form, setForm] = useState<ContactForm>(athlete);
  // Held in state so that the date limits stay the same for as long as the wizard is mounted.
  const [birthdates] = useState(birthdateValidationRuleIso);
  // Merges into the latest form rather than the rendered one, so that two changes in a row do not
  // undo each other.
  const change = (fields: ContactForm) => setForm((last) => ({ ...last, ...fields }));

  const addressSelected = (place: PlaceDetails | null) => {
    // Clearing the picker leaves the address chosen before in the form.
    if (!place) return;
    const { address, missing } = readPlace(place);
    // The missing part is named by its text key. What was found is still stored, and the form
    // check decides whether it is enough.
    if (missing) void showToast(localText[missing]);
    change(address);
  };

  const [submit, isSubmitting] = useAction(
    async () => {
      // Settling instead of throwing lets the reload below run after a refusal too.
      const [creation] = await Promise.allSettled([
        contactResamaniaCreate(toContact(form), clubId)[0],
      ]);
      // What is refused may exist since a former try, whose response was lost.
      const isFound = await reloadContact()[0];
      // Only a refusal with no contact found is an error, and its reason picks the message. A
      // refusal with a contact found ends in the success message, as does an accepted creation
      // whatever the reload says.
      if (creation.status === 'rejected' && !isFound) throw creation.reason;
      void showToast(localText.contactCreated);
    },
    (error) => showToast(localText[getRefusalKey(error)]),
  );

  // The gender and address steps share this heading.
  const asking = { title: localText.newInformationTitle, text: localText.newInformationSubTitle };
  return (
    <UXWendrel validTab={checkValidForm(form)} onEndPress={submit} isLoading={isSubmitting}>
      <Step title={localText.confirmInformationTitle} text={localText.confirmInformationSubtitle}>
        <View style={styles.names}>
          <PVLInputText
            disabled
            label={localText.labelFirstname}
            value={athlete.firstname ?? ''}
            style={styles.name}
          />
          <PVLInputText
            disabled
            label={localText.labelLastname}
            value={athlete.lastname ?? ''}
            style={styles.name}
          />
        </View>
        {athlete.birthdate ? null : (
          <PVLInputDate
            label={localText.labelBirthDate}
            initialDate={birthdates.defaultValue}
            minimumDate={birthdates.minimumDate}
            maximumDate={birthdates.maximumDate}
            onDateChange={(date) => change({ birthdate: formatDay(date, 'YYYY-MM-DD') })}
          />
        )}
        <PhoneInput
          editable={false}
          label={localText.labelPhone}
          defaultValue={athlete.phone}
          onChangeText={(phone) => change({ phone })}
        />
      </Step>
      <Step {...asking}>
        <PVLChoiceInput<'female' | 'male'>
          options={[
            { value: 'female', label: localText.labelGenderFemale },
            { value: 'male', label: localText.labelGenderMale },
          ]}
          initialValue={athlete.gender}
          onValueChange={(gender) => change({ gender })}
        />
      </Step>
      <Step {...asking}>
        <View style={styles.group}>
          <PVLLabel>{localText.labelAdressTitle}</PVLLabel>
          <PVLAddressPicker
            placeholder={localText.labelAddress}
            addressSelected={addressSelected}
          />
        </View>
      </Step>
    </UXWendrel>
  );
}

export type NoAccountValue = {
  /** Has the gate ask for the contact again. Resolves with whether there is one, and never rejects. */
  reloadContact(): RequestPair<boolean>;
};

/**
 * Provided around the navigator's screens, so the wizard reaches the reload without route
 * parameters.
 */
export const MemberAreaNoAccountContext = createScreenContext<NoAccountValue | null>(null);

/**
 * Declared below its use, which works because the wizard calls it while rendering, after the
 * module has been evaluated.
 */
const useContextMemberAreaNoAccount = () => useProvided(MemberAreaNoAccountContext);

const styles = StyleSheet.create({
  step: { ...formColumn, gap: 20 },
  group: { gap: 6 },
  names: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
});
