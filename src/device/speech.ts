import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { Observable } from 'rxjs';

interface Recognizer {
  maxAlternatives: number;
  onresult: ((event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  stop(): void;
}

type SpeechWindow = Partial<
  Record<'SpeechRecognition' | 'webkitSpeechRecognition', new () => Recognizer>
>;

@Injectable({ providedIn: 'root' })
export class Speech {
  private recognizer?: Recognizer;

  /** A browser asks by itself when listening starts, so there this only tells whether it may. */
  async requestPermission(): Promise<boolean> {
    if (!Capacitor.isNativePlatform()) return this.hasPermission();
    const { SpeechRecognition } = await nativeSpeech();
    return (await SpeechRecognition.requestPermissions()).speechRecognition === 'granted';
  }

  async hasPermission(): Promise<boolean> {
    if (Capacitor.isNativePlatform()) {
      const { SpeechRecognition } = await nativeSpeech();
      return (await SpeechRecognition.checkPermissions()).speechRecognition === 'granted';
    }
    const microphone = await navigator.permissions.query({ name: 'microphone' });
    return microphone.state !== 'denied';
  }

  /** Listens from the moment of subscribing. Each value is a list of matches, the best first. */
  listen(): Observable<string[]> {
    return new Observable((listener) => {
      const start = Capacitor.isNativePlatform()
        ? nativeMatches()
        : new Promise<string[]>((resolve, reject) => {
            this.recognizer = listenInBrowser(resolve, reject);
          });
      start.then(
        (matches) => {
          if (matches.length) listener.next(matches);
          listener.complete();
        },
        (reason: unknown) => listener.error(reason),
      );
    });
  }

  async stop(): Promise<void> {
    if (Capacitor.isNativePlatform()) await (await nativeSpeech()).SpeechRecognition.stop();
    else this.recognizer?.stop();
  }
}

const nativeSpeech = () => import('@capacitor-community/speech-recognition');

async function nativeMatches(): Promise<string[]> {
  const { SpeechRecognition } = await nativeSpeech();
  return (await SpeechRecognition.start()).matches ?? [];
}

function listenInBrowser(
  resolve: (matches: string[]) => void,
  reject: (reason: Error) => void,
): Recognizer | undefined {
  const { SpeechRecognition, webkitSpeechRecognition } = window as SpeechWindow;
  const Recognition = SpeechRecognition ?? webkitSpeechRecognition;
  if (!Recognition) return void reject(new Error('This browser has no speech recognition.'));
  const recognizer = new Recognition();
  recognizer.maxAlternatives = 5;
  recognizer.onresult = ({ results }) =>
    resolve(Array.from(results[0], ({ transcript }) => transcript));
  recognizer.onerror = ({ error }) => reject(new Error(`Speech recognition: ${error}`));
  recognizer.onend = () => resolve([]);
  recognizer.start();
  return recognizer;
}
