import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { Text } from 'react-native';
import { splitLinks } from '@/ui/shared/links/splitLinks';
import { TextLink } from '@/ui/shared/links/TextLink';

type OnPress = (address: string) => void;
type PVLHyperlinkProps = { onPress: OnPress; children?: ReactNode };

function linkText(text: string, onPress: OnPress): ReactNode {
  const pieces = splitLinks(text).map((piece, place) => {
    if (!piece.address) return piece.text;
    return (
      <TextLink key={place} address={piece.address} onPress={onPress}>
        {piece.text}
      </TextLink>
    );
  });
  return <Text>{pieces}</Text>;
}

/** Finds the texts however deep they lie, and leaves the labels around them as they are. */
const linkTexts = (node: ReactNode, onPress: OnPress): ReactNode =>
  Children.map(node, (child) => {
    if (typeof child === 'string') return linkText(child, onPress);
    if (!isValidElement<{ children?: ReactNode }>(child)) return child;
    return cloneElement(child, undefined, linkTexts(child.props.children, onPress));
  });

/** Makes the web addresses in its texts pressable. */
export const PVLHyperlink = ({ onPress, children }: PVLHyperlinkProps) =>
  linkTexts(children, onPress);
