/*
 * Passes errors to Firebase Crashlytics together with their title, looking up its instance at each
 * call.
 */
import { getCrashlytics, recordError as record } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export const recordError: CrashReports['recordError'] = (error, title) => record(getCrashlytics(), error, title);
