/*
 * Registers the booking screens as one group of the stack passed in, so the caller's navigator
 * owns them. The group's options carry the title of the web page screens, and BookingScreen sets
 * its own over it.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { BookingWebGate, BookingWebViewScreen } from '../provider/providerScreens';
import { BookingScreen } from './BookingScreen';

/** The member's bookings, in the app or on the provider's page. */
export function BookingStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('BookingStack');
  // Each getComponent hands over its screen through a function, so the component is looked up when
  // the navigator asks for it.
  return (
    <Stack.Group
      {...useStackOptions({ title: localText.titleWebviewScreen }, { hasPalette: false })}
    >
      <Stack.Screen
        name="BookingScreen"
        getComponent={() => BookingScreen}
        options={{ title: localText.titleScreen }}
      />
      <Stack.Screen name="BookingWebGate" getComponent={() => BookingWebGate} />
      <Stack.Screen name="BookingWebViewScreen" getComponent={() => BookingWebViewScreen} />
    </Stack.Group>
  );
}
