import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { parseBannerUrl } from '@/app/media/webAddresses';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { PVLImageClub } from '@/ui/pvl/pictures/PVLImageClub';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';

/** The main club's picture and name. Children stand on a surface that is tucked under it. */
export function ClubBanner({ children }: { children?: ReactNode }) {
  const club = useMainClub();
  return (
    <PVLViewSurface themeShade="s2" style={styles.surface}>
      {club ? <PVLImageClub title={club.name} picture={parseBannerUrl(club)} /> : null}
      {children}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({ surface: { borderRadius: 24 } });
