/** The installed app; see "On a phone" in the README. */
export default {
  appId: 'com.mervanto.library',
  appName: 'Mervanto',
  webDir: 'dist/app/browser',
};
