import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** Files for other programs of the phone. A browser offers them as downloads. */
@Injectable({ providedIn: 'root' })
export class Files {
  /**
   * Keeps a file in the app's data folder, in place of an older one of that name, and opens it there.
   * Answers whether there is a program for it.
   */
  async open(name: string, bytes: Uint8Array<ArrayBuffer>): Promise<boolean> {
    const content = new Blob([bytes]);
    const path = fileName(name);
    if (!Capacitor.isNativePlatform()) {
      download(path, content);
      return true;
    }
    const { Filesystem, Directory } = await import('@capacitor/filesystem');
    const data = await base64(content);
    await Filesystem.writeFile({ path, directory: Directory.Data, data });
    const { uri } = await Filesystem.getUri({ path, directory: Directory.Data });
    return view(uri);
  }
}

/** The file viewer's word for a phone on which nothing opens such a file. */
const NO_PROGRAM = 'OS-PLUG-FLVW-0010';

async function view(path: string): Promise<boolean> {
  const { FileViewer } = await import('@capacitor/file-viewer');
  try {
    await FileViewer.openDocumentFromLocalPath({ path });
    return true;
  } catch (reason) {
    if ((reason as { code?: string }).code === NO_PROGRAM) return false;
    throw reason;
  }
}

/** Names come from citations, and those may hold a slash. */
function fileName(name: string): string {
  return name.replace(/[/\\]/g, '-');
}

function base64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).split(',')[1]);
    reader.onerror = () => reject(reader.error ?? new Error('The file could not be read.'));
    reader.readAsDataURL(content);
  });
}

function download(name: string, content: Blob): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  // The browser reads the address only after this turn.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
