// Generates the native projects in a temporary copy and reads from them what phones and app stores will see. Many
// packages write into the same files, so only the result tells whether a permission or a text got lost or slipped in.
// A second time with what only a release has.
import { cpSync, mkdirSync, mkdtempSync, openSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { endOnSignals, quietExpo, root, run } from './prepare.mjs';

const linkHosts = [
  'zandoro.example',
  'www.zandoro.example',
  'prod1.zandoro.example',
  'preview.zandoro.example',
  'rqa.zandoro.example',
  'fqa.zandoro.example',
  'fqax.zandoro.example',
  'dev65.zandoro.example',
  'test1.zandoro.example',
  'test2.zandoro.example',
  'test3.zandoro.example',
  'click.mail.zandoro.example',
];

const expected = {
  'Android permissions': [
    'android.permission.ACCESS_COARSE_LOCATION',
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.CAMERA',
    'android.permission.INTERNET',
    'android.permission.POST_NOTIFICATIONS',
    'android.permission.READ_CALENDAR',
    'android.permission.READ_EXTERNAL_STORAGE',
    'android.permission.READ_MEDIA_IMAGES',
    'android.permission.RECORD_AUDIO',
    'android.permission.VIBRATE',
    'android.permission.WRITE_CALENDAR',
    'com.google.android.gms.permission.AD_ID',
  ],
  'Android link schemes': ['demo', 'exp+zandoro', 'https', 'zandoro'],
  'Android web-link hosts': linkHosts,
  'Android schemes it asks for': ['https', 'mailto', 'sms', 'tel', 'uber'],
  'Android map key': ['none'],
  'Android push services': [],
  'Android application settings': [
    'allowBackup="false"',
    'launchMode="singleTask"',
    'screenOrientation="portrait"',
    'usesCleartextTraffic="false"',
  ],
  'Android activity behind its icon': ['.BrowserLauncherActivity'],
  'Android channel of its messages': ['zandoroChannelId'],
  'Android tablets': ['android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'],
  'Android follows links once': [
    'setIntent(intent)',
    'Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY',
    'if (!moveTaskToBack(false)) super',
  ],
  'Android after a lost connection': [
    'pingInterval(15, TimeUnit.SECONDS)',
    'isOneShot() = true',
    'header("Connection", "close")',
  ],
  'Android appearance': ['light'],
  'Android name': ['Zandoro'],
  'Android version': ['5508', '6.0.0'],
  // Apple's store refuses an app that lacks a text for anything that its packages' code could ask for.
  'iOS permissions': [
    'NSCalendarsFullAccessUsageDescription',
    'NSCalendarsUsageDescription',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocalNetworkUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSMotionUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSRemindersFullAccessUsageDescription',
    'NSRemindersUsageDescription',
    'NSSpeechRecognitionUsageDescription',
    'NSUserTrackingUsageDescription',
  ],
  'iOS link schemes': ['demo', 'exp+zandoro', 'example.zandoro.guest', 'zandoro'],
  'iOS web-link hosts': linkHosts,
  'iOS names and version': ['5508', '6.0.0', 'Zandoro'],
  'iOS languages': ['de', 'en', 'es', 'fr', 'tr', 'zh-Hans'],
  'iOS orientations': ['UIInterfaceOrientationPortrait', 'UIInterfaceOrientationPortraitUpsideDown'],
  'iOS schemes it asks for': ['uber'],
  'iOS scenes': ['EXExpoAppSceneDelegate'],
  'iOS runs on for late answers': ['beginBackgroundTask', 'endBackgroundTask'],
  'iOS maps beside its own': [],
  'Variables that it misses': ['EXPO_PUBLIC_MAP_KEY_ANDROID', 'EXPO_PUBLIC_MAP_KEY_IOS', 'GOOGLE_SERVICES_FILE'],
};

/** What a release has beside that. Nobody reads the file: any will do. */
const release = {
  env: {
    EXPO_PUBLIC_MAP_KEY: 'map-key',
    EXPO_PUBLIC_MAP_KEY_ANDROID: 'android-key',
    GOOGLE_SERVICES_FILE: './package.json',
  },
  expected: {
    ...expected,
    'Android map key': ['android-key'],
    'Android push services': ['com.google.gms.google-services'],
    'iOS maps beside its own': ['Google'],
    'Variables that it misses': [],
  },
};
const bare = { env: { EXPO_PUBLIC_MAP_KEY: '', EXPO_PUBLIC_MAP_KEY_ANDROID: '', GOOGLE_SERVICES_FILE: '' }, expected };

const folders = [];
process.on('exit', () => folders.forEach((folder) => rmSync(folder, { recursive: true, force: true })));
endOnSignals();

const differences = await Promise.all([bare, release].map(checkProjects));
if (differences.flat().length)
  fail(`The native projects differ from what is expected:\n${differences.flat().join('\n')}`);
console.log('The native projects hold the expected permissions, schemes, hosts, names and keys.');

async function checkProjects({ env, expected: wanted }) {
  const folder = mkdtempSync(join(tmpdir(), 'zandoro-native-'));
  folders.push(folder);
  for (const part of ['app.config.ts', 'package.json', 'tsconfig.json', 'assets', 'plugins', 'src/platform/settings']) {
    mkdirSync(join(folder, part, '..'), { recursive: true });
    cpSync(join(root, part), join(folder, part), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');

  const warnings = join(folder, 'warnings');
  const code = await run('npx', ['--no-install', 'expo', 'prebuild', '--no-install'], {
    cwd: folder,
    env: { ...quietExpo, APP_VARIANT: 'prod', EXPO_PUBLIC_COMPANY_DOMAIN: 'zandoro.example', ...env },
    stdio: ['ignore', 'ignore', openSync(warnings, 'w')],
  });
  if (code !== 0) fail(`The native projects could not be generated:\n${readFileSync(warnings, 'utf8')}`);
  return Object.entries(readProjects(folder)).flatMap(([name, found]) => compare(name, found, wanted[name]));
}

function readProjects(folder) {
  const read = (...path) => readFileSync(join(folder, ...path), 'utf8');
  const manifest = read('android', 'app', 'src', 'main', 'AndroidManifest.xml');
  const [queries, activity] = manifest.split('<application');
  const strings = read('android', 'app', 'src', 'main', 'res', 'values', 'strings.xml');
  const gradle = read('android', 'app', 'build.gradle');
  const plist = read('ios', 'Zandoro', 'Info.plist');
  const entitlements = read('ios', 'Zandoro', 'Zandoro.entitlements');
  const readList = (key) => all(new RegExp(`<key>${key}</key>\\s*<array>(.*?)</array>`, 'gs'), plist);
  const readTexts = (lists) => lists.flatMap((list) => all(/<string>(.*?)<\/string>/g, list));
  const readText = (key) => all(new RegExp(`<key>${key}</key>\\s*<string>(.*?)</string>`, 'g'), plist);
  return {
    'Android permissions': all(/<uses-permission android:name="([^"]+)"(?![^>]*tools:node="remove")/g, manifest),
    'Android link schemes': all(/android:scheme="([^"]+)"/g, activity),
    'Android web-link hosts': all(/android:host="([^"]+)" android:pathPrefix="\/"/g, activity),
    'Android schemes it asks for': all(/android:scheme="([^"]+)"/g, queries),
    'Android map key': all(/android:name="com.google.android.geo.API_KEY" android:value="([^"]+)"/g, activity),
    'Android push services': all(/apply plugin: '(com\.google\.gms[^']+)'/g, gradle),
    'Android application settings': all(
      /android:((?:allowBackup|launchMode|screenOrientation|usesCleartextTraffic)="[^"]+")/g,
      manifest,
    ),
    'Android activity behind its icon': all(
      /<activity android:name="([^"]+)"(?:(?!<\/activity>).)*android\.intent\.category\.LAUNCHER/gs,
      activity,
    ),
    'Android channel of its messages': all(/default_notification_channel_id" android:value="([^"]+)"/g, activity),
    'Android tablets': all(/<property android:name="([^"]+)" android:value="true"/g, activity),
    'Android follows links once': all(
      /(setIntent\(intent\)|Intent\.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY|if \(!moveTaskToBack\(false\)\) super)/g,
      read('android', 'app', 'src', 'main', 'java', 'example', 'zandoro', 'guest', 'MainActivity.kt'),
    ),
    'Android after a lost connection': all(
      /(pingInterval\(.*?\)|isOneShot\(\) = true|header\("Connection", "close"\))/g,
      read('android', 'app', 'src', 'main', 'java', 'example', 'zandoro', 'guest', 'MainApplication.kt'),
    ),
    'Android appearance': all(/name="expo_system_ui_user_interface_style"[^>]*>([^<]+)</g, strings),
    'Android name': all(/name="app_name">([^<]+)</g, strings),
    'Android version': all(/version(?:Code|Name) "?([\d.]+)/g, gradle),
    'iOS permissions': all(/<key>(NS\w+UsageDescription)<\/key>/g, plist),
    'iOS link schemes': readTexts(readList('CFBundleURLSchemes')),
    'iOS web-link hosts': all(/<string>applinks:([^<]+)</g, entitlements),
    'iOS names and version': ['CFBundleDisplayName', 'CFBundleShortVersionString', 'CFBundleVersion'].flatMap(readText),
    'iOS languages': readTexts(readList('CFBundleLocalizations')),
    'iOS orientations': readTexts(readList('UISupportedInterfaceOrientations(?:~ipad)?')),
    'iOS schemes it asks for': readTexts(readList('LSApplicationQueriesSchemes')),
    // Both are needed: the list names the delegate, which asks the app's own for the program to show.
    'iOS scenes': read('ios', 'Zandoro', 'AppDelegate.swift').includes('ExpoReactNativeFactoryProvider')
      ? readText('UISceneDelegateClassName')
      : [],
    'iOS runs on for late answers': all(
      /\.((?:begin|end)BackgroundTask)\b/g,
      read('ios', 'Zandoro', 'AppDelegate.swift'),
    ),
    'iOS maps beside its own': all(/pod 'react-native-maps\/(\w+)'/g, read('ios', 'Podfile')),
    'Variables that it misses': all(/(EXPO_PUBLIC_MAP_KEY_(?:ANDROID|IOS)|GOOGLE_SERVICES_FILE)/g, read('warnings')),
  };
}

function all(pattern, text) {
  return [...text.matchAll(pattern)].map((match) => match[1]);
}

function compare(name, found, expectedEntries) {
  const wanted = new Set(expectedEntries);
  const missing = [...wanted].filter((entry) => !found.includes(entry));
  const unknown = [...new Set(found)].filter((entry) => !wanted.has(entry));
  return [
    ...missing.map((entry) => `  ${name}: "${entry}" is missing`),
    ...unknown.map((entry) => `  ${name}: "${entry}" is not expected`),
  ];
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
