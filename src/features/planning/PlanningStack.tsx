/*
 * Defines groups of screens that a host navigator takes in. Each function receives the navigator's
 * `Stack` as a prop instead of creating one, so the same group can sit in different stacks. The
 * functions call hooks for their texts, and most for their header options too, so they must run
 * during a render. Options set on a group apply to its screens, and a screen's own `options` win
 * over them. Route names are what navigation calls refer to, so renaming one here means renaming
 * it at its callers.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { AccessCardScreen } from './access-card/AccessCardScreen';
import { BookingScreen } from './bookings/BookingScreen';
import { PlanningScreen } from './classes/PlanningScreen';
import { ClubDetailScreen } from './club/ClubDetailScreen';
import { CourseDetailsScreen } from './details/CourseDetailsScreen';
import { InviteScreen } from './invite/InviteScreen';
import { LivePlanningScreen } from './LivePlanningScreen';
import { OpenSlotScreen } from './open-slots/OpenSlotScreen';
import { PartnerDetailScreen } from './partners/PartnerDetailScreen';
import { PartnerListScreen } from './partners/PartnerListScreen';
import {
  BookingWebGate,
  BookingWebViewScreen,
  PlanningWebGate,
  PlanningWebviewScreen,
} from './provider/providerScreens';

/** The planning, for the home's stack or for a tab of its own. */
export function PlanningStack({ stack: Stack }: ScreenGroupProps) {
  // The title goes to the group, so all four screens share it.
  const { localText } = useTranslation('PlanningStack');
  return (
    <Stack.Group {...useStackOptions({ title: localText.planningTitle }, { hasPalette: false })}>
      <Stack.Screen name="PlanningScreen" getComponent={() => PlanningScreen} />
      <Stack.Screen name="PlanningWebGate" getComponent={() => PlanningWebGate} />
      <Stack.Screen name="PlanningWebviewScreen" getComponent={() => PlanningWebviewScreen} />
      <Stack.Screen name="OpenSlotScreen" getComponent={() => OpenSlotScreen} />
    </Stack.Group>
  );
}

/**
 * One class. The home has it even when the planning is a tab, so that Back returns to where the
 * member has opened it.
 */
export function CourseDetailsStack({ stack: Stack }: ScreenGroupProps) {
  // Reads the texts of `PlanningStack`, not a set of its own, so removing `courseDetailTitle`
  // there would leave this header without its title.
  const { localText } = useTranslation('PlanningStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="CourseDetailsScreen"
        getComponent={() => CourseDetailsScreen}
        options={{ title: localText.courseDetailTitle }}
      />
    </Stack.Group>
  );
}

/** The screens of the access card, for a stack that takes them in. */
export function AccessCardStack({ stack: Stack }: ScreenGroupProps) {
  // The group passes no title to `useStackOptions`; the screen sets it below.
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

/** The member's bookings, in the app or on the provider's page. */
export function BookingStack({ stack: Stack }: ScreenGroupProps) {
  // The group's title is meant for the two web screens, which set none; `BookingScreen` replaces
  // it with its own.
  const { localText } = useTranslation('BookingStack');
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

/**
 * The title is an empty string and not left out, because React Navigation falls back to the
 * route's name when a title is undefined. `headerTitle` draws nothing in its place.
 */
const untitled = { title: '', headerTitle: () => null };

/** The club's page and its partners, for a stack that takes them in. */
export function ClubDetailStack({ stack: Stack }: ScreenGroupProps) {
  // The inner group limits the untitled header to the two partner screens. `ClubDetailScreen`
  // stays outside it, so it keeps its title and the header options of the host stack.
  const { localText } = useTranslation('ClubDetailStack');
  return (
    <Stack.Group>
      <Stack.Screen
        name="ClubDetailScreen"
        getComponent={() => ClubDetailScreen}
        options={{ title: localText.titleScreen }}
      />
      <Stack.Group {...useStackOptions(untitled, { hasPalette: false })}>
        <Stack.Screen name="PartnersScreen" getComponent={() => PartnerListScreen} />
        <Stack.Screen name="PartnerDetail" getComponent={() => PartnerDetailScreen} />
      </Stack.Group>
    </Stack.Group>
  );
}

/** The invitation's screen, for a stack that takes it in. */
export function InviteStack({ stack: Stack }: ScreenGroupProps) {
  // No `useStackOptions` here: apart from the title, the header is whatever the host stack sets.
  const { localText } = useTranslation('InviteStack');
  return (
    <Stack.Group>
      <Stack.Screen
        name="InviteScreen"
        getComponent={() => InviteScreen}
        options={{ title: localText.titleScreen }}
      />
    </Stack.Group>
  );
}

/**
 * The streamed classes as a group of one screen, apart from `PlanningStack`, so a host can take in
 * either without the other.
 */
export function LivePlanningStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('LivePlanningStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="LivePlanningScreen"
        getComponent={() => LivePlanningScreen}
        options={{ title: localText.title }}
      />
    </Stack.Group>
  );
}
