import * as SplashScreen from 'expo-splash-screen';

/** Keeps the picture that the platform shows while the app loads, until the app's own stands. */
export const keepOpeningPicture = (): void => void SplashScreen.preventAutoHideAsync();

export const removeOpeningPicture = () => SplashScreen.hide();
