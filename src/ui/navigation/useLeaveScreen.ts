import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteCall } from '@/app/navigation/routes';

/**
 * Takes this screen out of its stack once a request has ended. The member may have moved on by
 * then, and a plain `goBack` or `replace` would hit whichever screen is on top.
 */
export function useLeaveScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const address = () => ({ source: key, target: navigation.getState()?.key });
  return {
    close: () => navigation.dispatch({ ...StackActions.pop(), ...address() }),
    replaceWith: (...[name, params]: RouteCall) =>
      navigation.dispatch({ ...StackActions.replace(name, params), ...address() }),
  };
}
