import { getApps } from '@react-native-firebase/app';

/** Firebase's file was given to the build. Without it the services that need it stay off. */
export const hasFirebase = getApps().length > 0;
