// Makes a project that Capacitor generated ours. Capacitor runs this itself after each "add" and "sync".
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const { version } = JSON.parse(readFileSync('package.json', 'utf8'));
const [major, minor, patch] = version.split('.').map(Number);
/** Stores take an update only under a higher number. */
const build = (major * 100 + minor) * 100 + patch;

/** What iOS tells the user when it asks for a permission. */
const sentences = {
  NSCameraUsageDescription: 'Takes the picture of your account.',
  NSPhotoLibraryUsageDescription: 'Lets you choose the picture of your account.',
  NSPhotoLibraryAddUsageDescription: 'Keeps a picture that you took for your account.',
  NSMicrophoneUsageDescription: 'Hears what you say in place of typing.',
  NSSpeechRecognitionUsageDescription: 'Turns what you say into text.',
};

const platform = process.env.CAPACITOR_PLATFORM_NAME;
if (platform === 'android') {
  const main = 'android/app/src/main';
  // A picture of the template's would win wherever its size suits the phone better than ours.
  for (const folder of readdirSync(`${main}/res`)) {
    if (/^(drawable|mipmap-\w+$)/.test(folder))
      rmSync(`${main}/res/${folder}`, { recursive: true });
  }
  layOver();
  edit('android/app/build.gradle', [
    [/versionCode .*/, `versionCode ${build}`],
    [/versionName .*/, `versionName "${version}"`],
  ]);
  // Older phones know no adaptive icon, and ours has no other form.
  edit('android/variables.gradle', [[/minSdkVersion = .*/, 'minSdkVersion = 26']]);
  // Android hides its speech recogniser from apps that do not name it.
  const recogniser = '<intent><action android:name="android.speech.RecognitionService" /></intent>';
  edit(`${main}/AndroidManifest.xml`, [
    [/(\s*<queries>.*)?\s*<\/manifest>/, `\n    <queries>${recogniser}</queries>\n</manifest>`],
  ]);
}
if (platform === 'ios') {
  const app = 'ios/App/App';
  rmSync(`${app}/Assets.xcassets/Splash.imageset`, { recursive: true });
  layOver();
  edit('ios/App/App.xcodeproj/project.pbxproj', [
    [/MARKETING_VERSION = .*;/g, `MARKETING_VERSION = ${version};`],
    [/CURRENT_PROJECT_VERSION = .*;/g, `CURRENT_PROJECT_VERSION = ${build};`],
  ]);
  const texts = { ...sentences, UIStatusBarStyle: 'UIStatusBarStyleLightContent' };
  const entries = Object.entries(texts).map(
    ([key, text]) => `\t<key>${key}</key>\n\t<string>${text}</string>\n`,
  );
  edit(`${app}/Info.plist`, [
    [/(\t<key>NSCamera[^]*)?<\/dict>\s*<\/plist>/, `${entries.join('')}</dict>\n</plist>`],
  ]);
}

/** Copies our files to the same places in the project; the sources of pictures stay behind. */
function layOver() {
  const filter = (name) => !name.endsWith('.svg');
  cpSync(`phone/${platform}`, platform, { recursive: true, filter });
}

function edit(file, changes) {
  let text = readFileSync(file, 'utf8');
  for (const [pattern, replacement] of changes) {
    if (text.search(pattern) < 0) throw new Error(`${file} has nothing like ${pattern}.`);
    text = text.replace(pattern, replacement);
  }
  writeFileSync(file, text);
}
