import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** The app's data folder. A browser keeps the files for this run and offers them as downloads. */
@Injectable({ providedIn: 'root' })
export class Files {
  private readonly saved = new Map<string, Blob>();

  /** Replaces an older file of the same name. */
  async save(name: string, bytes: Uint8Array<ArrayBuffer>): Promise<void> {
    const content = new Blob([bytes]);
    if (!Capacitor.isNativePlatform()) {
      this.saved.set(name, content);
      return;
    }
    const { Filesystem, Directory } = await import('@capacitor/filesystem');
    const data = await base64(content);
    await Filesystem.writeFile({ path: fileName(name), directory: Directory.Data, data });
  }

  async open(name: string): Promise<void> {
    if (!Capacitor.isNativePlatform()) return download(name, this.saved.get(name));
    const { Filesystem, Directory } = await import('@capacitor/filesystem');
    const { FileViewer } = await import('@capacitor/file-viewer');
    const { uri } = await Filesystem.getUri({ path: fileName(name), directory: Directory.Data });
    await FileViewer.openDocumentFromLocalPath({ path: uri });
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

function download(name: string, content: Blob | undefined): void {
  if (!content) throw new Error(`There is no file "${name}".`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = fileName(name);
  link.click();
  // The browser reads the address only after this turn.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
