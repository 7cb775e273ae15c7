/*
 * Runs the small stack shown to a member without a contact: a page that presents the member area,
 * then the form that creates the contact. The reload function it receives is passed down by
 * context, so that the form can have the gate check again. Leaving this stack is up to whoever
 * renders it, as neither screen does so after a creation.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useClubs } from '@/stores/club/StoreClubProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { AreaScreen } from '../common/AreaScreen';
import { untitled } from '../common/area';
import { ClubBanner } from '../common/ClubBanner';
import {
  CreateContactScreen,
  MemberAreaNoAccountContext,
  type NoAccountValue,
} from './CreateContactScreen';

/**
 * Created once at module level; a stack made during rendering would be a new component each time
 * and would lose its screens' state.
 */
const Stack = createStackNavigator<Routes>();

/** For a member whom the club's management service does not know yet. */
export function MemberAreaNoAccountNavigator({ reloadContact }: NoAccountValue) {
  // The context wraps the whole stack, so both screens can read it. The page listed first is the
  // one the stack opens on.
  return (
    <SafeAreaProvider>
      <MemberAreaNoAccountContext value={{ reloadContact }}>
        <Stack.Navigator {...useStackOptions(untitled, { hasPalette: false })}>
          <Stack.Screen
            name="MemberAreaNoAccountScreen"
            getComponent={() => MemberAreaNoAccountScreen}
          />
          <Stack.Screen name="CreateContactScreen" getComponent={() => CreateContactScreen} />
        </Stack.Navigator>
      </MemberAreaNoAccountContext>
    </SafeAreaProvider>
  );
}

/**
 * The number completes the translation keys: 2 reads subPartTitle2 and subPartText2. The constant
 * assertion keeps the numbers literal, so those keys can be type checked. Icons serve as list keys
 * and must stay distinct.
 */
const sellingPoints = [
  { icon: 'ticket-account', number: 1 },
  { icon: 'human-male-board', number: 2 },
  { icon: 'storefront-outline', number: 3 },
] as const;

function MemberAreaNoAccountScreen({ navigation }: ScreenProps<'MemberAreaNoAccountScreen'>) {
  const { NoAccount, MemberAreaHomeScreen } = useTranslation().localText;
  const clubs = useClubs();

  // Blocks only while there are no clubs to show; a reload with clubs at hand leaves the page
  // usable. The button stands outside the scrolling part, so it stays in reach.
  return (
    <AreaScreen isLoading={clubs.isLoading && !clubs.value}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <PVLLabel tag="h4" headingLevel={1} textAlign="center">
            {NoAccount.title}
          </PVLLabel>
          <PVLLabel odd="t2" textAlign="center">
            {NoAccount.subtitle}
          </PVLLabel>
        </View>
        {sellingPoints.map(({ icon, number }) => (
          <View key={icon} style={styles.point}>
            <PVLIcon name={icon} size={50} themeShadeAlt="c1" />
            <View style={styles.texts}>
              <PVLLabel tag="s2">{NoAccount[`subPartTitle${number}`]}</PVLLabel>
              <PVLLabel odd="t2">{NoAccount[`subPartText${number}`]}</PVLLabel>
            </View>
          </View>
        ))}
        <ClubBanner />
      </ScrollView>
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          title={MemberAreaHomeScreen.createAccount}
          onPress={() => navigation.navigate('CreateContactScreen')}
        />
      </PVLScreenFoot>
    </AreaScreen>
  );
}

/**
 * The bottom padding matches the foot's fading height, so the end of the content can scroll clear
 * of it.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, gap: 24, paddingHorizontal: 16, paddingBottom: fadingHeight },
  head: { gap: 8 },
  point: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
