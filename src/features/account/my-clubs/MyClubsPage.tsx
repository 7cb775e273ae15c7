import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';

type MyClubsPageProps = {
  /** Set until the member's clubs have loaded. */
  waiting?: ComponentProps<typeof LoadState>;
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of the screens that list the member's clubs. */
export const MyClubsPage = ({ waiting, isBusy, style, children }: MyClubsPageProps) => (
  <PVLScreen>
    {waiting ? (
      <LoadState {...waiting} />
    ) : (
      <PVLLoaderWrapper isLoading={isBusy}>
        <ScrollView contentContainerStyle={[styles.content, style]}>{children}</ScrollView>
      </PVLLoaderWrapper>
    )}
  </PVLScreen>
);

const styles = StyleSheet.create({ content: { ...formColumn, padding: 16 } });
