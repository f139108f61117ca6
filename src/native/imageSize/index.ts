/*
 * Leaves the measuring to React Native, whose promise rejects when the picture can't be loaded.
 */
import { Image } from 'react-native';
import type { ImageSizes } from './types';

export const getImageSize: ImageSizes['getImageSize'] = (url) => Image.getSize(url);
