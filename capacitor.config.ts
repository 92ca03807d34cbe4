/** The installed app; see "On a phone" in the README. */
export default {
  appId: 'com.mervanto.library',
  appName: 'Mervanto',
  webDir: 'dist/app/browser',
  plugins: {
    // The app hides its splash screen as soon as it is ready; this is the longest that it may take.
    SplashScreen: { launchShowDuration: 5000 },
    // "DARK" means light icons, which the header wants in both themes.
    SystemBars: { style: 'DARK', initialViewportFitValueHint: 'cover' },
  },
};
