import { Share } from 'react-native';

/** False where there is no share sheet, as in most desktop browsers. A sheet that the user closed has worked. */
export const shareText = (message: string) =>
  Share.share({ message }).then(
    () => true,
    (error: Error) => error.name === 'AbortError',
  );
