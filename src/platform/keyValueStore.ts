import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's store of plain texts. What must stay secret goes to `secureStore`. */
export const keyValueStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  getNames: async (): Promise<string[]> => [...(await AsyncStorage.getAllKeys())],
};
