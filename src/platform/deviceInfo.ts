import { applicationName } from 'expo-application';
import { manufacturer, modelName, platformApiLevel } from 'expo-device';
import { Paths } from 'expo-file-system';

/** What support wants to know of a device. What it does not tell is null. */
export type DeviceFacts = {
  applicationName: string | null;
  /** Android's API level. */
  platformVersion: number | null;
  manufacturer: string | null;
  model: string | null;
  freeDiskInBytes: number | null;
};

export const getDeviceInfo = async (): Promise<DeviceFacts> => ({
  applicationName,
  platformVersion: platformApiLevel,
  manufacturer,
  model: modelName,
  freeDiskInBytes: Paths.availableDiskSpace,
});
