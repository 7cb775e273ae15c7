/*
 * Adds the access card screen as one group to whichever stack is passed in, so the caller keeps
 * the navigator and this component supplies the translated title and the options. The screen is
 * handed over through getComponent, as a function.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { AccessCardScreen } from './AccessCardScreen';

/** The screens of the access card, for a stack that takes them in. */
export function AccessCardStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('AccessCardStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="AccessCardScreen"
        getComponent={() => AccessCardScreen}
        options={{ title: localText.accessCardScreenTitle }}
      />
    </Stack.Group>
  );
}
