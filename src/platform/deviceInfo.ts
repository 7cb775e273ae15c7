import { applicationName } from 'expo-application';
import { manufacturer, modelName, platformApiLevel } from 'expo-device';
import { getFreeDiskStorageAsync } from 'expo-file-system/legacy';
import type { DeviceFacts } from './deviceFacts';

export const getDeviceInfo = async (): Promise<DeviceFacts> => ({
  applicationName,
  platformVersion: platformApiLevel,
  manufacturer,
  model: modelName,
  freeDiskInBytes: await getFreeDiskStorageAsync().catch(() => null),
});
