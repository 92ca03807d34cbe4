import {
  makeEnvironmentProviders,
  provideAppInitializer,
  type EnvironmentProviders,
} from '@angular/core';
/* eslint-disable @typescript-eslint/no-restricted-imports -- these have no paths of their own, and add little */
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';
import { initialize, mdTransitionAnimation, type IonicConfig } from '@ionic/core/components';
/* eslint-enable @typescript-eslint/no-restricted-imports */

const config: IonicConfig & { readonly useSetInputAPI: boolean } = {
  useSetInputAPI: true,
  // The app's own back-button handler takes the place of the toolkit's.
  hardwareBackButton: false,
  // The app makes room for the keyboard by itself; the toolkit knows only some of the fields.
  inputShims: false,
  mode: 'md',
  // The toolkit would fetch it for the first change of page, when the network may be gone.
  navAnimation: mdTransitionAnimation,
};

/**
 * Sets the toolkit up as its own provider does, but without the router, which the app has no use for,
 * and without overlays, which no start needs.
 */
export function provideToolkit(): EnvironmentProviders {
  return makeEnvironmentProviders([
    AngularDelegate,
    { provide: ConfigToken, useValue: config },
    provideAppInitializer(() => {
      // Otherwise its style sheet hides the components.
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}
