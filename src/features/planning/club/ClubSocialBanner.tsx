import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  getFacebookURLFromAccount,
  getInstagramURLFromAccount,
  getTwitterURLFromAccount,
} from '@/app/media/webPages';
import type { Club } from '@/stores/club/clubApi';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { openURL } from '@/ui/shared/links/openURL';
import { SocialNetworkButton } from './SocialNetworkButton';

type ClubSocialBannerProps = {
  clubInfo: Club;
  imageUrl: string | null;
  ratio: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
};

const networks = [
  { field: 'facebookPage', icon: 'facebook', getAddress: getFacebookURLFromAccount },
  { field: 'instagramPage', icon: 'instagram', getAddress: getInstagramURLFromAccount },
  { field: 'twitterPage', icon: 'twitter', getAddress: getTwitterURLFromAccount },
] as const;

/** The club's picture, with its name and its pages on the social networks. */
export const ClubSocialBanner = ({ clubInfo, imageUrl, ratio, style }: ClubSocialBannerProps) => (
  <ViewRatio aspectRatio={ratio.width / ratio.height} style={[styles.banner, style]}>
    <ShadowInside style={StyleSheet.absoluteFill}>
      <NVLPicture isUnderText source={imageUrl} style={styles.picture} />
    </ShadowInside>
    <View style={styles.networks}>
      {networks.map(({ field, icon, getAddress }) => {
        const account = clubInfo[field];
        return account ? (
          <SocialNetworkButton
            key={field}
            socialNetwork={icon}
            size={32}
            onPress={() => openURL(getAddress(account))}
          />
        ) : null;
      })}
    </View>
    <NVLLabel headingLevel={2} numberOfLines={3} style={styles.name}>
      {clubInfo.name}
    </NVLLabel>
  </ViewRatio>
);

const styles = StyleSheet.create({
  banner: { justifyContent: 'flex-end', borderRadius: 8, overflow: 'hidden' },
  picture: { flex: 1 },
  networks: { flexDirection: 'row', paddingHorizontal: 6 },
  name: {
    margin: 16,
    marginTop: 0,
    fontSize: 20,
    fontWeight: 'bold',
    textAlign: 'left',
    color: '#ffffff',
  },
});
