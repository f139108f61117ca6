/*
 * Passes title and message to React Native's own alert.
 */
import { Alert } from 'react-native';
import type { Alerts } from './types';

export const showAlert: Alerts['showAlert'] = (title, message) => Alert.alert(title, message);
