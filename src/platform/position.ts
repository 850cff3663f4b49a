import * as Location from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface PositionModule {
  /**
   * One exact fix; fails when the phone has none in time. A fix that is younger than `maximumAge` will do. Both in ms.
   * With `mayTurnOn`, Android offers to switch on the location. Its dialog covers the app, which then counts as left, and
   * an alert would go out at once: only for whoever has just pressed a button to be found.
   */
  current(options?: { timeout?: number; maximumAge?: number; mayTurnOn?: boolean }): Promise<Position>;
}

const late = (timeout: number) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No position in time')), timeout);
  });

export const position: PositionModule = {
  async current({ timeout = 15_000, maximumAge = 10_000, mayTurnOn = false } = {}) {
    const find = async () =>
      (await Location.getLastKnownPositionAsync({ maxAge: maximumAge, requiredAccuracy: 100 })) ??
      (await Location.getCurrentPositionAsync({
        accuracy: Location.Accuracy.High,
        mayShowUserSettingsDialog: mayTurnOn,
      }));
    const { coords } = await Promise.race([find(), late(timeout)]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};
