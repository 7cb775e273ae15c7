import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

type TextLinkProps = {
  address: string;
  onPress: (address: string) => void;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
};

export const linkColor = '#2980b9';

/** A link inside a running text. In a browser it is a real one, so the keyboard reaches it too. */
export function TextLink({ address, onPress, style, children }: TextLinkProps) {
  const browserLink = { href: address };
  return (
    <Text
      role="link"
      {...browserLink}
      style={[styles.link, style]}
      onPress={(event) => {
        event.preventDefault();
        onPress(address);
      }}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { color: linkColor } });
