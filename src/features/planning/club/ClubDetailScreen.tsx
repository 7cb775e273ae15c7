import { parseBannerUrl } from '@/app/media/getURLPicturePath';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { MembershipWidget } from '../partners/MembershipWidget';
import { PartnerWidget } from '../partners/PartnerWidget';
import { ClubInformations } from './ClubInformations';
import { ClubSocialBanner } from './ClubSocialBanner';
import { ContactView } from './ContactView';
import { ExternalLinksView } from './ExternalLinksView';
import { MaskedScrollView } from './MaskedScrollView';
import { OpeningHoursView } from './OpeningHoursView';

/** What a member needs to know about the main club. */
export function ClubDetailScreen() {
  const club = useMainClub();
  const { error, reload } = useSlotValue(useStoreClub().slot);
  const { clubDetail0DisplayTabMemberShip } = useContextCustomView().customViewMap;
  if (!club) {
    return (
      <NVLScreen>
        <LoadState error={error} onRetry={reload} />
      </NVLScreen>
    );
  }
  return (
    <NVLScreen>
      <MaskedScrollView gap={16}>
        <ClubSocialBanner
          clubInfo={club}
          imageUrl={parseBannerUrl(club)}
          ratio={{ width: 3, height: 2 }}
        />
        <ClubInformations clubInfo={club} />
        <ContactView clubInfo={club} />
        <OpeningHoursView clubInfo={club} />
        <PartnerWidget />
        {clubDetail0DisplayTabMemberShip ? <MembershipWidget /> : null}
        <ExternalLinksView clubInfo={club} />
      </MaskedScrollView>
    </NVLScreen>
  );
}
