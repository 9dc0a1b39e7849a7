import {html2canvas} from 'html2canvas-pro';
import type {ComponentRef, RefObject} from 'react';
import type {View} from 'react-native';

/** A page has no files: the address holds the picture itself. */
export async function takePicture(view: RefObject<ComponentRef<typeof View> | null>): Promise<string> {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('Nothing to take a picture of');
  return (await html2canvas(element, {useCORS: true, backgroundColor: null, logging: false})).toDataURL('image/jpeg', 0.9);
}

/** A browser keeps pictures as downloads. */
export async function keepPicture(address: string): Promise<void> {
  const link = document.createElement('a');
  link.href = address;
  link.download = `pelimor-${Date.now()}.jpg`;
  link.click();
}

/** The build puts a picture's address in the place of its number. */
export const pictureAddress = (picture: number): string => (picture as unknown as {uri: string}).uri;
