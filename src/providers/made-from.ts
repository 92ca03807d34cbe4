import {
  computed,
  inject,
  Injector,
  runInInjectionContext,
  untracked,
  type Signal,
} from '@angular/core';

/**
 * What a component makes from an input, such as a list from its configuration: made anew when the
 * input changes. It may `inject` like a field of the component.
 */
export function madeFrom<Source, Made>(
  source: () => Source,
  make: (source: Source) => Made,
): Signal<Made> {
  const injector = inject(Injector);
  return computed(() => {
    const given = source();
    return untracked(() => runInInjectionContext(injector, () => make(given)));
  });
}
