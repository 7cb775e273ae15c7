/*
 * Picks the best image there is for a class. With a picture, the coach sits on its lower right
 * corner; with a coach alone, the coach's image takes the full 48; with neither, a live class gets
 * an icon in a box and another class gets nothing. Where there is an image, the badge wrapper
 * marks a live class.
 */
import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeIconWrapper';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';

const size = 48;
const liveShade = 'planning.classLive';

/** The picture of a class with its coach in the corner, or whichever of the two there is. */
export function SeancePicture({ seance: { display, coachPicture, isLive } }: { seance: Seance }) {
  // An empty string becomes null here, just as undefined does, so a blank path is handled like a
  // missing one.
  const picture = getURLPicturePath(display?.picture || null);
  const coach = getURLPicturePath(coachPicture || null);

  if (!picture && !coach) {
    // Without an image there is nothing to pin a badge to, so the live mark itself fills a box of
    // the usual size.
    return isLive ? (
      <PVLViewSurface themeShade={liveShade} style={[styles.box, styles.centred]}>
        <PVLIcon name="access-point" size={40} themeShade={liveShade} />
      </PVLViewSurface>
    ) : null;
  }
  return (
    <PVLBadgeIconWrapper
      name="access-point"
      iconSize={12}
      themeShade={liveShade}
      hideBadge={!isLive}
      styleBadge={styles.liveBadge}
    >
      {picture ? (
        <View>
          <PictureThumbnail source={picture} placeHolderIconSize={20} style={styles.box} />
          {coach ? (
            <PVLViewSurface themeShade="s1" style={styles.coachBadge}>
              <PVLImageRounded source={coach} size={20} />
            </PVLViewSurface>
          ) : null}
        </View>
      ) : (
        <PVLImageRounded source={coach} size={size} />
      )}
    </PVLBadgeIconWrapper>
  );
}

/**
 * Both badges hang 6 over the right edge, one at the top and one at the bottom, so a live class
 * can show its coach too.
 */
const styles = StyleSheet.create({
  box: { width: size, height: size, borderRadius: 4 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  coachBadge: { position: 'absolute', right: -6, bottom: -6, padding: 2 },
  liveBadge: { top: -6, right: -6, bottom: 'auto' },
});
