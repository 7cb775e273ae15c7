/*
 * Draws one notification as a row with the club's picture and name, the message, and a last line
 * with its type and age. getNotificationLink decides whether the row can be pressed, and the same
 * content is then wrapped in a Touchable or a plain View. The age is measured from the now that
 * the caller passes, so rows given the same value agree with each other.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getNotificationData } from '@/stores/notification/getNotificationData';
import type { ClubNotification } from '@/stores/notification/notificationApi';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeIconWrapper';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { PVLHyperlink } from '@/ui/pvl/text/PVLHyperlink';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { getNotificationLink } from './notificationRules';

export function NotificationLine({ item, now }: { item: ClubNotification; now: number }) {
  const { club, alert, date } = item;
  const types = getNotificationData(
    useTranslation('NotificationData').localText,
  ).NotificationTypeMap;
  // Falls back twice: a notification without a type is looked up as an announcement, and a type
  // that the map does not hold gets the announcement entry too.
  const type = types[item.type ?? 'announcement'] ?? types.announcement;
  const link = getNotificationLink(item);

  // Addresses inside the message get openURL through PVLHyperlink, apart from the row's own link,
  // so a row without a link still passes a handler for them.
  const content = (
    <>
      <PVLBadgeIconWrapper name={type.icon} style={styles.picture}>
        <PVLImageRounded source={club?.appIcon} />
      </PVLBadgeIconWrapper>
      <View style={styles.texts}>
        <View style={styles.head}>
          <PVLLabel tag="h6" headingLevel={null} numberOfLines={1} flex={1}>
            {club?.name}
          </PVLLabel>
          {link ? <PVLIcon name="chevron-right" odd="t2" /> : null}
        </View>
        {alert ? (
          <PVLHyperlink onPress={openURL}>
            <PVLLabel tag="b1">{alert}</PVLLabel>
          </PVLHyperlink>
        ) : null}
        <PVLLabel tag="c1" odd="t2">
          {type.name}
          {date && DateUtils.isDate(date) ? ` • ${DateUtils.getTimeAgo(date, now)}` : null}
        </PVLLabel>
      </View>
    </>
  );

  return link ? (
    <Touchable activeOpacity={0.5} onPress={() => openURL(link)} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { alignSelf: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center' },
});
