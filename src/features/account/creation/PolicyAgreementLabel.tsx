/*
 * Renders the policy sentence from three translated parts, the middle one being a link to the
 * policy page.
 */
import { StyleSheet } from 'react-native';
import { getVLPolicy } from '@/app/media/webPages';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { TextLink } from '@/ui/shared/links/TextLink';

export function PolicyAgreementLabel({ onPress }: { onPress: () => void }) {
  const { localText } = useTranslation('CreateAccountScreen');
  // The first part is trimmed and given one space, so the gap before the link is the same whether
  // or not the translation ends in a blank.
  return (
    <PVLLabel odd="t2" textAlign="center">
      {`${localText.labelPolicyAgreement1.trimEnd()} `}
      <TextLink address={getVLPolicy()} onPress={onPress} style={styles.link}>
        {localText.labelPolicyAgreement2}
      </TextLink>
      {localText.labelPolicyAgreement3}
    </PVLLabel>
  );
}

const styles = StyleSheet.create({ link: { color: 'inherit', textDecorationLine: 'underline' } });
