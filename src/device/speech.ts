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

/** How long the user may take to begin, and then to draw breath; a recogniser may wait for ever. */
const SILENCE_BEFORE_MS = 6000;
const SILENCE_AFTER_MS = 2000;

@Injectable({ providedIn: 'root' })
export class Speech {
  private listening = new AbortController();
  private ended: Promise<unknown> = Promise.resolve();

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

  /**
   * Listens for one phrase from the moment of subscribing until the speaker falls silent, `stop` is
   * called or nobody is subscribed any more. The value is a list of matches, the best first.
   */
  listen(): Observable<string[]> {
    return new Observable((listener) => {
      const listening = (this.listening = new AbortController());
      const hear = Capacitor.isNativePlatform() ? hearNatively : hearInBrowser;
      // The microphone may still be busy with the end of the phrase before.
      const heard = this.ended
        .then(() => (listening.signal.aborted ? [] : hear(listening.signal)))
        // What ended by itself needs no stop, which could meet the phrase after it.
        .finally(() => (listening.signal.onabort = null));
      this.ended = heard.catch(() => undefined);
      heard.then(
        (matches) => {
          if (matches.length) listener.next(matches);
          listener.complete();
        },
        (reason: unknown) => listener.error(reason),
      );
      return () => listening.abort();
    });
  }

  /** What was said until now still arrives. */
  async stop(): Promise<void> {
    this.listening.abort();
  }
}

const nativeSpeech = () => import('@capgo/capacitor-speech-recognition');

/** Asks for partial results, because a session that is stopped brings no others. */
async function hearNatively(stopped: AbortSignal): Promise<string[]> {
  const { SpeechRecognition } = await nativeSpeech();
  let matches: string[] = [];
  let silence: ReturnType<typeof setTimeout> | undefined;
  const stop = () => void SpeechRecognition.stop();
  const stopAfter = (ms: number) => {
    clearTimeout(silence);
    silence = setTimeout(stop, ms);
  };
  let end = () => {};
  const ended = new Promise<void>((resolve) => (end = resolve));
  const listeners = await Promise.all([
    SpeechRecognition.addListener('partialResults', (heard) => {
      if (heard.matches?.[0]) matches = heard.matches;
      stopAfter(SILENCE_AFTER_MS);
    }),
    SpeechRecognition.addListener('listeningState', ({ state }) => {
      if (state === 'stopped') end();
    }),
  ]);
  try {
    if (stopped.aborted) return [];
    stopped.onabort = stop;
    await SpeechRecognition.start({ partialResults: true });
    stopAfter(SILENCE_BEFORE_MS);
    await ended;
    return matches;
  } finally {
    clearTimeout(silence);
    for (const listener of listeners) void listener.remove();
  }
}

function hearInBrowser(stopped: AbortSignal): Promise<string[]> {
  const { SpeechRecognition, webkitSpeechRecognition } = window as SpeechWindow;
  const Recognition = SpeechRecognition ?? webkitSpeechRecognition;
  return new Promise((resolve, reject) => {
    if (!Recognition) return reject(new Error('This browser has no speech recognition.'));
    const recognizer = new Recognition();
    recognizer.maxAlternatives = 5;
    recognizer.onresult = ({ results }) =>
      resolve(Array.from(results[0], ({ transcript }) => transcript));
    recognizer.onerror = ({ error }) => reject(new Error(`Speech recognition: ${error}`));
    recognizer.onend = () => resolve([]);
    stopped.onabort = () => recognizer.stop();
    recognizer.start();
  });
}
