import {
  Accuracy,
  getCurrentPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

const longestWaitInMs = 15_000;

const giveUp = () =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The device found no position')), longestWaitInMs),
  );

export const DevicePosition = {
  /** Where the device is now. Fails when the member refuses to tell, or nothing can tell. */
  async askCurrentPosition(): Promise<{ coords: { latitude: number; longitude: number } }> {
    const { granted } = await requestForegroundPermissionsAsync();
    if (!granted) throw new Error('The member refuses the position');
    return Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), giveUp()]);
  },
};
