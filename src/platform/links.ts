import { Linking, Share } from 'react-native';

/** Opens a page, a map or a call outside the app; false when the phone has nothing that can. */
export const openUrl = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

export const openSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);

/** Hands a text to the phone's share sheet. Closing the sheet is no failure. */
export const shareText = (message: string): Promise<void> =>
  Share.share({ message }).then(
    () => undefined,
    () => undefined,
  );
