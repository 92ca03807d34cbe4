/*
 * Runs `Speech` against an imitation of the native bridge, with the time-outs under the test's
 * control. The imitation records the methods called and passes on phrases as partial results. Two
 * phrases end through silence and a third by unsubscribing, all on one `Speech`, so each session
 * also has to leave the next one undisturbed.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { Speech } from './speech';

/** What Capacitor puts into the web view of an iPhone, whose recogniser ends only when told. */
function iPhone() {
  const listeners = new Map<string, (event: object) => void>();
  const tell = (event: string, data: object) => listeners.get(event)?.(data);
  const asked: string[] = [];
  // Capacitor sends methods with the return type `promise` through `nativePromise`, the others
  // through `nativeCallback`.
  const methods = ['start', 'stop'].map((name) => ({ name, rtype: 'promise' }));
  vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
  Object.assign(Capacitor, {
    PluginHeaders: [
      {
        name: 'SpeechRecognition',
        methods: [...methods, { name: 'addListener' }, { name: 'removeListener' }],
      },
    ],
    nativePromise: async (_plugin: string, method: string) => {
      asked.push(method);
      // `hearNatively` waits for this state after a stop; without it no session would end.
      if (method === 'stop') tell('listeningState', { state: 'stopped' });
    },
    nativeCallback: async (
      _plugin: string,
      method: string,
      { eventName }: { eventName: string },
      callback: (event: object) => void,
    ) => {
      if (method === 'addListener') listeners.set(eventName, callback);
      return eventName;
    },
  });
  return { asked, say: (phrase: string) => tell('partialResults', { matches: [phrase] }) };
}

describe('a phone that listens', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    // These were assigned rather than spied on, so restoring the mocks does not remove them.
    Object.assign(Capacitor, { PluginHeaders: undefined });
  });

  it('ends each phrase after a silence, and at once when nobody waits for it', async () => {
    const phone = iPhone();
    const speech = TestBed.inject(Speech);
    const heard: string[] = [];
    const listen = () => speech.listen().subscribe(([phrase]) => heard.push(phrase));
    const started = (times: number) =>
      vi.waitFor(() =>
        expect(phone.asked.filter((method) => method === 'start')).toHaveLength(times),
      );
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });

    for (const [round, phrase] of ['tenancy', 'notice to quit'].entries()) {
      const session = listen();
      await started(round + 1);
      phone.say(phrase.slice(0, 6));
      // Each pause is shorter than the 2000 ms of silence allowed. The second result restarts the
      // clock, so after 3000 ms in all only 1500 have passed since the last word and the session
      // is still open; the next 1500 go beyond the limit.
      await vi.advanceTimersByTimeAsync(1500);
      phone.say(phrase);
      await vi.advanceTimersByTimeAsync(1500);
      expect(session.closed).toBe(false);
      await vi.advanceTimersByTimeAsync(1500);
      expect(session.closed).toBe(true);
    }
    // Only the last partial result of a session arrives: "tenancy", without the "tenanc" before
    // it.
    expect(heard).toEqual(['tenancy', 'notice to quit']);

    const left = listen();
    await started(3);
    left.unsubscribe();
    // Three pairs and no more: a session that ended through silence gets no second stop when its
    // subscription is torn down.
    await vi.waitFor(() =>
      expect(phone.asked).toEqual(['start', 'stop', 'start', 'stop', 'start', 'stop']),
    );
  });
});
