// Makes a project that Capacitor generated ours. Capacitor runs this itself after each "add" and "sync".
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { environment } from '../src/environments/environment.ts';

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
const incomplete = Object.keys(environment).filter((name) => /^\//.test(environment[name]));
// A "sync" comes here once more for the web, where they are right.
if (incomplete.length && platform !== 'web') {
  console.warn(`An installed app needs full addresses in its settings: ${incomplete.join(', ')}`);
}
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
  const permission = (name, rest = '') =>
    `<uses-permission android:name="android.permission.${name}"${rest} />`;
  const entries = [
    permission('INTERNET'),
    // Without it the web view never tells that the network went or came back.
    permission('ACCESS_NETWORK_STATE'),
    // The in-app browser's library asks for the user's place, which nothing here needs.
    permission('ACCESS_COARSE_LOCATION', ' tools:node="remove"'),
    permission('ACCESS_FINE_LOCATION', ' tools:node="remove"'),
    // Android hides its speech recogniser from apps that do not name it.
    '<queries><intent><action android:name="android.speech.RecognitionService" /></intent></queries>',
  ];
  edit(`${main}/AndroidManifest.xml`, [
    [
      /<manifest (xmlns:tools="\S*" )?/,
      '<manifest xmlns:tools="http://schemas.android.com/tools" ',
    ],
    // Tokens, drafts and paid files belong to this phone alone. Newer Androids ask for the rules besides.
    [
      /android:allowBackup="\w+"( android:dataExtractionRules="\S+")?/,
      'android:allowBackup="false" android:dataExtractionRules="@xml/data_extraction_rules"',
    ],
    [/<uses-permission [^]*<\/manifest>/, `${entries.join('\n    ')}\n</manifest>`],
  ]);
}
if (platform === 'ios') {
  const app = 'ios/App/App';
  rmSync(`${app}/Assets.xcassets/Splash.imageset`, { recursive: true });
  layOver();
  edit('ios/App/App.xcodeproj/project.pbxproj', [
    [/MARKETING_VERSION = .*;/g, `MARKETING_VERSION = ${version};`],
    [/CURRENT_PROJECT_VERSION = .*;/g, `CURRENT_PROJECT_VERSION = ${build};`],
    // The oldest that the built app runs on.
    [/IPHONEOS_DEPLOYMENT_TARGET = .*;/g, 'IPHONEOS_DEPLOYMENT_TARGET = 16.4;'],
    // The privacy manifest is packed as another file of the same folder is.
    [
      /(.*config\.xml.*\n)(.*PrivacyInfo.*\n)?/g,
      (_, line) =>
        line + line.replaceAll('config.xml', 'PrivacyInfo.xcprivacy').replaceAll('2FAD', '2FAE'),
    ],
  ]);
  // Capacitor reads the version from the project, but writes this file before the project has it.
  edit('ios/App/CapApp-SPM/Package.swift', [[/\.iOS\(.*?\)/, '.iOS(.v16)']]);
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
