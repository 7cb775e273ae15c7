import type { DeviceFacts } from './deviceFacts';

/** The browser stands for the device, and its storage quota for the disk. */
export async function getDeviceInfo(): Promise<DeviceFacts> {
  const { quota, usage = 0 } = (await navigator.storage?.estimate().catch(() => {})) ?? {};
  return {
    applicationName: globalThis.document?.title || null,
    platformVersion: null,
    manufacturer: navigator.vendor || null,
    model: navigator.userAgent,
    freeDiskInBytes: quota === undefined ? null : quota - usage,
  };
}
