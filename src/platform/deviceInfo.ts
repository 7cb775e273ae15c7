import { applicationName } from 'expo-application';
import { manufacturer, modelName, platformApiLevel } from 'expo-device';
import { Paths } from 'expo-file-system';
import type { DeviceFacts } from './deviceFacts';

export const getDeviceInfo = async (): Promise<DeviceFacts> => ({
  applicationName,
  platformVersion: platformApiLevel,
  manufacturer,
  model: modelName,
  freeDiskInBytes: Paths.availableDiskSpace,
});
