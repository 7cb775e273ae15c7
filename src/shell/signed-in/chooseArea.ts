import type { Load } from '@/app/loading/useLoad';
import type { Client } from '@/stores/club/clientApi';

export type Area = 'waiting' | 'restricted' | 'full';

type ClubView = {
  /** The main club's view has not loaded yet, so the switch is a former club's or the default. */
  isPending: boolean;
  restrictedAreaEnabled: boolean;
};

/** What a signed-in member may see. Undefined while nothing is known: the present area stays. */
export function chooseArea(
  { isPending, restrictedAreaEnabled }: ClubView,
  { value: client, error }: Pick<Load<Client>, 'value' | 'error'>,
): Area | undefined {
  if (!client) {
    if (isPending && !error) return undefined;
    return restrictedAreaEnabled ? 'waiting' : 'full';
  }
  if (client.isRestrictedAccess !== true) return 'full';
  if (isPending) return 'waiting';
  return restrictedAreaEnabled ? 'restricted' : 'full';
}
