import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync} from 'expo-image-picker';

export interface Photo {
  uri: string;
  width: number;
  height: number;
}
interface Cut {
  crop: {originX: number; originY: number; width: number; height: number};
  /** Of the whole photo, before it is cut. */
  resize?: {width: number; height: number};
}

/** A photo that the student takes or chooses; nothing when none comes. */
export async function pickPhoto(fromCamera: boolean): Promise<Photo | undefined> {
  // An iPhone's camera opens only for who has been asked before.
  if (fromCamera) await requestCameraPermissionsAsync();
  const pick = fromCamera ? launchCameraAsync : launchImageLibraryAsync;
  const {assets} = await pick({mediaTypes: ['images'], quality: 1});
  return assets?.[0];
}

/** Cuts a piece out of a photo and resolves with the address of the new file. */
export async function cutPhoto({uri}: Photo, {crop, resize}: Cut): Promise<string> {
  const photo = ImageManipulator.manipulate(uri);
  if (resize) photo.resize(resize);
  const piece = await photo.crop(crop).renderAsync();
  return (await piece.saveAsync({format: SaveFormat.JPEG, compress: 0.9})).uri;
}
