/*
 * Shows the message as a sheet, without awaiting its result.
 */
import { showSheet } from '../reports/showSheet';
import type { Alerts } from './types';

export const showAlert: Alerts['showAlert'] = (title, text) => void showSheet({ title, text, buttons: ['OK'] });
