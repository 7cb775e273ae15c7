/*
 * Lays the club's name and a row of social links over its picture. The table of networks drives
 * the row: each entry says which field holds the account, which icon stands for it and which
 * function turns the account into an address.
 */
import { StyleSheet, View } from 'react-native';
import {
  getFacebookURLFromAccount,
  getInstagramURLFromAccount,
  getTwitterURLFromAccount,
  parseBannerUrl,
} from '@/app/media/webAddresses';
import { capitalize } from '@/localization/textFunctions';
import type { Club } from '@/stores/club/clubApi';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * The row follows this order. To add a network takes a field of the club, an icon name and a
 * function that builds the address.
 */
const networks = [
  { field: 'facebookPage', icon: 'facebook', getAddress: getFacebookURLFromAccount },
  { field: 'instagramPage', icon: 'instagram', getAddress: getInstagramURLFromAccount },
  { field: 'twitterPage', icon: 'twitter', getAddress: getTwitterURLFromAccount },
] as const;

/** The club's picture, with its name and its pages on the social networks. */
export const ClubSocialBanner = ({ clubInfo }: { clubInfo: Club }) => (
  <ViewRatio aspectRatio={3 / 2} style={styles.banner}>
    <ShadowInside style={StyleSheet.absoluteFill}>
      <NVLPicture isUnderText source={parseBannerUrl(clubInfo)} style={styles.picture} />
    </ShadowInside>
    <View style={styles.networks}>
      {networks.map(({ field, icon, getAddress }) => {
        // A network without an account gets no button; if none has one, the row is empty and takes
        // no height.
        const account = clubInfo[field];
        return account ? (
          <SocialNetworkButton
            key={field}
            socialNetwork={icon}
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

/**
 * The button knows nothing of accounts or addresses, as the banner supplies the action.
 */
type SocialNetworkButtonProps = {
  /** Also the name of its icon. */
  socialNetwork: string;
  onPress: () => void;
};

/** Stands on a shaded picture, which is dark in both modes. */
const SocialNetworkButton = ({ socialNetwork, onPress }: SocialNetworkButtonProps) => (
  <Touchable
    role="link"
    aria-label={capitalize(socialNetwork)}
    onPress={onPress}
    style={styles.button}
  >
    <NVLIcon name={socialNetwork} size={32} color="#ffffff" />
  </Touchable>
);

/**
 * The picture fills the banner behind the rest, while flex-end pushes the links and the name to
 * the bottom. Hiding the overflow is what cuts the picture to the round corners.
 */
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
  button: { padding: 8 },
});
