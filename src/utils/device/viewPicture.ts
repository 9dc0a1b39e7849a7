import {Asset, requestPermissionsAsync} from 'expo-media-library';
import type {ComponentRef, RefObject} from 'react';
import {Image, type View} from 'react-native';
import {captureRef} from 'react-native-view-shot';

type Shown = RefObject<ComponentRef<typeof View> | null>;

/** Takes a picture of what a view shows and answers its address. */
export async function takePicture(view: Shown): Promise<string> {
  const path = await captureRef(view, {format: 'jpg', quality: 0.9});
  return path.startsWith('file://') ? path : `file://${path}`;
}

/** Where a picture of the app lies. */
export const pictureAddress = (picture: number): string => Image.resolveAssetSource(picture)?.uri ?? '';

/** Puts a picture into the phone's photo library. */
export async function keepPicture(address: string): Promise<void> {
  await requestPermissionsAsync(true);
  await Asset.create(address);
}
