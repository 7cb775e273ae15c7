/*
 * Holds the state of the mandate form and sends its requests. `proceed` picks the request by the
 * current state: creation, then the SMS code, then the signature. Each success stores what the
 * next step needs, first the mandate with its id and then the id of the signature request, from
 * which `getFormState` derives the state anew. The typed details are kept beside the mandate, so
 * that typing alone moves nothing on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { isServerError } from '@/app/http/QueryManager';
import { isTemporaryFailure } from '@/app/http/retry';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type BankDetails,
  type Mandate,
  mandateCreate,
  mandateFinishValidationCreate,
  mandateGet,
  mandateValidationCreate,
} from '@/stores/member-area/mandateApi';
import { showToast } from '@/ui/shared/toast/toast';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { useClubId } from '../common/useClubId';
import { useHomeReload } from '../common/useHomeReload';
import { getFormState, listMissing, toMandateBody } from './mandateRules';

/** The toast outlasts the typing, and would cover "Continue". */
const aboveButton = { position: -190 };

/** Takes a mandate from its bank details over the SMS code to its signature. */
export function useMandateForm(opened: Mandate | undefined, onSigned?: () => void) {
  const { localText } = useTranslation('MandateDetailScreen');
  const clubId = useClubId();
  const reloadHome = useHomeReload();
  const [mandate, setMandate] = useState(opened);
  // Starts from the opened mandate, so an incomplete one can be completed. For a new one it is
  // undefined until the first edit, which keeps the empty form from complaining.
  const [details, setDetails] = useState<BankDetails | undefined>(opened);
  const [signatureRequestId, setSignatureRequestId] = useState<string>();
  const [code, setCode] = useState<string | null>(null);
  const state = getFormState(mandate, signatureRequestId);
  const showError = toastOnFailure(localText.error);

  // An effect event reads the current state and texts without being a dependency. The toast thus
  // follows an edit, and not a change of state or language.
  const nameMissing = useEffectEvent((typed: BankDetails) => {
    const missing = state === 'CREATE' ? listMissing(typed) : [];
    if (missing.length > 0)
      void showToast(missing.map((key) => localText[key]).join('\n'), aboveButton);
  });
  useEffect(() => {
    if (details) nameMissing(details);
  }, [details]);

  const [create, isCreating] = useAction(async () => {
    const body = toMandateBody(details ?? {});
    setMandate({ ...body, id: await mandateCreate(clubId, body)[0] });
    // Shows the details as they were posted, for example "DEMOGB2L" after "DEMO GB 2L" was typed.
    setDetails(body);
    reloadHome();
  }, showError);

  const [requestCode, isRequesting] = useAction(
    async (id: string) => {
      setSignatureRequestId((await mandateValidationCreate(clubId, id)[0]).id);
      void showToast(localText.successSendCode);
    },
    (error) => showToast((isServerError(error) && error.message) || localText.error),
  );

  // A failure that is not temporary is told as an invalid code, whatever its cause.
  const [sign, isSigning] = useAction(
    async (unsigned: Mandate, requestId: string) => {
      await mandateFinishValidationCreate(clubId, requestId, code)[0];
      void showToast(localText.successValidation);
      // Provisional: the phone's time moves the form out of "SIGN" until the server's mandate
      // replaces it below.
      setMandate({ ...unsigned, signedAt: new Date().toISOString() });
      reloadHome();
      if (onSigned) return onSigned();
      // The signature is already accepted here, so a failure to load must not end in the handler
      // for a wrong code.
      await mandateGet(clubId, unsigned.id)[0].then(setMandate, showError);
    },
    (error) =>
      showToast(isTemporaryFailure(error) ? localText.error : localText.invalidValidationCode),
  );

  const proceed = () => {
    if (state === 'CREATE' || !mandate) create();
    else if (signatureRequestId) sign(mandate, signatureRequestId);
    else requestCode(mandate.id);
  };

  return {
    state,
    mandate,
    details: details ?? {},
    // Starts from the latest details, so that quick edits of two fields do not undo one another.
    edit: (change: BankDetails) => setDetails((last) => ({ ...last, ...change })),
    setCode,
    proceed,
    canProceed: listMissing(details ?? {}).length === 0,
    isBusy: isCreating || isRequesting || isSigning,
  };
}
