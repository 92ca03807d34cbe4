import { TestBed } from '@angular/core/testing';
import { Recall } from './recall';

const recall = (options = {}) =>
  TestBed.runInInjectionContext(() => new Recall(['word', 'court'], options));

describe('Recall', () => {
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => undefined);

  beforeEach(() => {
    localStorage.clear();
    alert.mockClear();
  });

  it('steps back one search a tap and says when there is none left', () => {
    recall().remember({ word: 'bail', court: ['A'] });
    recall().remember({ word: 'theft', court: [] });
    const walk = recall();
    expect([walk.previous(), walk.previous()]).toEqual([
      { word: 'theft', court: [] },
      { word: 'bail', court: ['A'] },
    ]);
    expect(alert).not.toHaveBeenCalled();
    expect(walk.previous()).toEqual({});
    expect(alert).toHaveBeenCalledWith('No more previous history');
  });

  it('begins anew after a further search, also one of another screen', () => {
    recall().remember({ word: 'bail' });
    const walk = recall();
    expect([walk.previous(), walk.previous()]).toEqual([{ word: 'bail' }, {}]);
    walk.remember({ word: 'theft' });
    expect([walk.previous(), walk.previous()]).toEqual([{ word: 'theft' }, { word: 'bail' }]);
    recall().remember({ word: 'rent' });
    expect(walk.previous()).toEqual({ word: 'rent' });
  });

  it('starts with the oldest where asked, and takes an unreadable list as absent', () => {
    recall().remember({ word: 'bail', court: 'A' });
    recall().remember({ word: 'theft', court: 'B' });
    localStorage.setItem('court', '{broken');
    expect(recall({ oldestFirst: true }).previous()).toEqual({ word: 'bail' });
    localStorage.clear();
    recall({ nothing: 'Nothing yet' }).previous();
    expect(alert).toHaveBeenCalledWith('Nothing yet');
  });
});
