/*
 * Sets up the stack a visitor moves through: sign-in first, then account creation or password
 * recovery. The sign-in screen is imported directly, while the other two are loaded on demand and
 * fetched ahead once the first interactions are over. The drafts of both longer forms are state of
 * this navigator and are handed down as props, so a screen can be unmounted and opened again with
 * the same draft.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { Suspense, useEffect, useState } from 'react';
import { visitorLinks } from '@/app/navigation/linkRoutes';
import type { Routes } from '@/app/navigation/routes';
import { useLinkRouting } from '@/app/navigation/URIProvider';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import { createAccountDraft } from '../creation/accountDraft';
import { createRecoveryDraft } from '../recovery/recoveryDraft';
import { LoginScreen } from './LoginScreen';

/**
 * The dynamic import sits inside the function, so the module is requested by a preload or a first
 * render rather than at start-up. The named export is picked out by hand.
 */
const CreateAccountScreen = lazyComponent(
  async () => (await import('../creation/CreateAccountScreen')).CreateAccountScreen,
);
const PasswordRecoveryScreen = lazyComponent(
  async () => (await import('../recovery/PasswordRecoveryScreen')).PasswordRecoveryScreen,
);

const Stack = createStackNavigator<Routes>();

/** What a visitor sees. Whoever signs in on one of its screens leaves it through the root switch. */
export function LoginNavigator({ userEmail }: { userEmail?: string | null }) {
  // They outlive their screens: a back press too many costs the member nothing.
  const [accountDraft] = useState(createAccountDraft);
  // React calls the passed function once, at mount, and later renders get the same draft object
  // back.
  const [recoveryDraft] = useState(createRecoveryDraft);
  useLinkRouting(visitorLinks);
  // The empty dependency list asks for the preload once per mount. If a visitor is quicker than
  // the preload, the Suspense around each lazy screen covers the wait.
  useEffect(() => {
    runAfterInteractions(() => {
      void CreateAccountScreen.preload();
      void PasswordRecoveryScreen.preload();
    });
  }, []);

  // The recovery screen is keyed by the code in its route params: when a link brings another code,
  // React mounts a fresh screen, which still receives the draft held here.
  return (
    <ModalProvider>
      <Stack.Navigator {...useStackOptions({ headerTitle: () => null }, { hasPalette: false })}>
        <Stack.Screen
          name="LoginScreen"
          getComponent={() => LoginScreen}
          initialParams={{ userEmail }}
          options={{ headerShown: false }}
        />
        <Stack.Screen name="CreateAccountScreen" options={{ headerShown: false }}>
          {(props) => (
            <Suspense>
              <CreateAccountScreen {...props} draft={accountDraft} />
            </Suspense>
          )}
        </Stack.Screen>
        <Stack.Screen name="PasswordRecoveryScreen">
          {(props) => (
            <Suspense>
              {/* The mail's link may be opened while the screen waits for the code. */}
              <PasswordRecoveryScreen
                key={props.route.params?.code}
                {...props}
                draft={recoveryDraft}
              />
            </Suspense>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </ModalProvider>
  );
}
