/*
 * Shows up to three mandates of the current club and leads to the mandate form. A press on a
 * mandate hands it to the form, whereas the add button opens the form without one. The custom view
 * can hide creation, which removes the button and changes the text for an empty list.
 */
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { Card } from '../common/Card';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { useClubId } from '../common/useClubId';
import { MandateList } from '../mandates/MandateList';
import { loadMandates } from '../mandates/mandateRules';
import { type LoadingReport, useLoadingReport } from './useLoadingReport';

/**
 * Goes along with both navigations, so that the form receives the name of the screen it was opened
 * from.
 */
const routeToReturn = 'MemberAreaHomeScreen';

export function MandateCard(report: LoadingReport) {
  const { localText } = useTranslation('MandateCard');
  const isCreationHidden = useContextCustomView().customViewMap.resamaniaAreaHideMandatCreation;
  const navigation = useAreaNavigation();
  const clubId = useClubId();
  const load = useLoad(() => loadMandates(clubId), [clubId]);
  useLoadingReport(load.isLoading, report);

  return (
    <Card title={localText.title}>
      <MandateList
        load={load}
        limit={3}
        emptyText={isCreationHidden ? localText.askClubMandat : localText.noMandates}
        onOpen={(mandate) => navigation.navigate('MandateFormScreen', { mandate, routeToReturn })}
      />
      {isCreationHidden ? null : (
        <PVLButton
          title={localText.addMandate}
          onPress={() => navigation.navigate('MandateFormScreen', { routeToReturn })}
        />
      )}
    </Card>
  );
}
