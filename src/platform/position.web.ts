export const DevicePosition = {
  /** Where the device is now. Fails when the member refuses to tell, or nothing can tell. */
  askCurrentPosition: (): Promise<{ coords: { latitude: number; longitude: number } }> =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, {
        enableHighAccuracy: true,
        timeout: 15_000,
        maximumAge: 5,
      }),
    ),
};
