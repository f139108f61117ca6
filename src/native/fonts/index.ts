/*
 * Hands the faces to expo-font as they are; its failures reach the caller.
 */
import { loadAsync } from 'expo-font';
import type { FontLoader } from './types';

export const loadFonts: FontLoader['loadFonts'] = (faces) => loadAsync(faces);
