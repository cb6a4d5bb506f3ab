/*
 * Measures images and makes cropped copies of them, both by address.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { Image } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

/**
 * `x` and `y` are the distances of its upper left corner from that of the image.
 */
export interface CropRectangle extends ImageSize {
  x: number;
  y: number;
}

export const images = {
  /** In pixels. */
  getSize: (uri: string) =>
    new Promise<ImageSize>((resolve, reject) =>
      Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
    ),

  /** The address of a cropped JPEG copy; `quality` runs from 0 to 1. */
  async crop(uri: string, { x, y, width, height }: CropRectangle, quality: number): Promise<string> {
    // `crop` only queues the step and `renderAsync` carries it out. `saveAsync` then writes a new
    // file, so the one at `uri` stays as it is.
    const image = await ImageManipulator.manipulate(uri).crop({ originX: x, originY: y, width, height }).renderAsync();
    return (await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
  },
};
