/*
 * Renders the components of the club's menu template in a column, under a separator of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';

/** What the club adds below the menu's tiles. */
export function MenuCustomSection() {
  const { components } = useContextCustomView().customMenuTemplate;
  // The separator goes away together with the list, so an empty template leaves no stray line in
  // the menu.
  if (components.length === 0) return null;
  return (
    <>
      <NVLSeparator />
      <View style={styles.column}>
        <CustomComponentList components={components} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
