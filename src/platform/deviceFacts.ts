/** What support wants to know of a device. What it does not tell is null. */
export type DeviceFacts = {
  applicationName: string | null;
  /** Android's API level. */
  platformVersion: number | null;
  manufacturer: string | null;
  model: string | null;
  freeDiskInBytes: number | null;
};
