/*
 * Gets one picture from the phone's camera or gallery, or from a browser's file chooser, and turns
 * it into Base64. Both ways end in a Blob, which jpegBase64 draws and encodes anew, whatever its
 * image format was.
 */
import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

export type PictureSource = 'library' | 'camera';

@Injectable({ providedIn: 'root' })
export class Camera {
  /** One picture as a JPEG in Base64. Rejects when the user takes none. */
  async picture(source: PictureSource): Promise<string> {
    const file = await (Capacitor.isNativePlatform()
      ? nativePicture(source)
      : browserPicture(source));
    return jpegBase64(file);
  }
}

async function nativePicture(source: PictureSource): Promise<Blob> {
  const { Camera, MediaTypeSelection } = await import('@capacitor/camera');
  const picture =
    source === 'camera'
      ? await Camera.takePhoto({ correctOrientation: true })
      : (await Camera.chooseFromGallery({ mediaType: MediaTypeSelection.Photo })).results[0];
  // An empty gallery choice leaves picture undefined and so ends in the same error as a photo
  // without a path.
  if (!picture?.webPath) throw new Error('No picture was taken.');
  return (await fetch(picture.webPath)).blob();
}

function browserPicture(source: PictureSource): Promise<Blob> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  if (source === 'camera') input.setAttribute('capture', '');
  return new Promise((resolve, reject) => {
    const refuse = () => reject(new Error('No picture was taken.'));
    input.onchange = () => (input.files?.[0] ? resolve(input.files[0]) : refuse());
    // Without this, closing the chooser would leave the promise pending for good.
    input.oncancel = refuse;
    input.click();
  });
}

async function jpegBase64(file: Blob): Promise<string> {
  const picture = await createImageBitmap(file);
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  // Only the part after the comma is Base64: data:image/jpeg;base64,ABCD gives ABCD. The 0.5 is
  // the JPEG quality, on a scale from 0 to 1.
  return canvas.toDataURL('image/jpeg', 0.5).split(',')[1];
}
