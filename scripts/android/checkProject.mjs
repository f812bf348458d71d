// Reads the project that `expo prebuild` has made. Nobody builds it here, and what is wrong in it
// shows on a phone or in the store alone.
import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../tools/root.mjs';

const read = (path) => readFileSync(join(root, path), 'utf8');
const { dependencies } = JSON.parse(read('package.json'));
const generated = read('android/app/src/main/AndroidManifest.xml');

// The build joins the parts that the app and its packages bring.
const own = readdirSync(join(root, 'platform')).map((name) => `platform/${name}`);
const packages = Object.keys(dependencies).map((name) => `node_modules/${name}`);
const parts = [...own, ...packages]
  .map((folder) => `${folder}/android/src/main`)
  .filter((folder) => existsSync(join(root, folder, 'AndroidManifest.xml')));
const manifests = [generated, ...parts.map((part) => read(`${part}/AndroidManifest.xml`))];
const permissions = manifests.flatMap((manifest) => manifest.match(/<uses-permission\b[^>]*>/g) ?? []);
const nameOf = (element) => /android:name="([^"]+)"/.exec(element)[1];
const removed = permissions.filter((element) => element.includes('tools:node="remove"')).map(nameOf);
const declared = new Set(permissions.map(nameOf).filter((name) => !removed.includes(name)));

// Those that a user is asked for or the store wants a reason for. Whatever is asked for without
// standing here is refused without a question.
const SENSITIVE =
  /LOCATION|CAMERA|AUDIO$|MEDIA|STORAGE|PHONE|CALL|SMS|CONTACTS|ACCOUNTS|CALENDAR|SENSORS|BLUETOOTH|NOTIFICATIONS|ALERT_WINDOW|PACKAGES/;
assert.deepEqual(
  [...declared].filter((name) => SENSITIVE.test(name)).sort(),
  [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_MEDIA_LOCATION',
    'CAMERA',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_IMAGES',
    'READ_MEDIA_VIDEO',
    'READ_MEDIA_VISUAL_USER_SELECTED',
    'READ_PHONE_STATE',
    'RECORD_AUDIO',
    'WRITE_EXTERNAL_STORAGE',
  ].map((name) => `android.permission.${name}`),
);

// The debug key, which everybody has, signs the debug build alone.
const [debug, release] = read('android/app/build.gradle').split(/^ {8}release \{$/m);
assert.match(debug, /signingConfig signingConfigs\.debug/);
assert.match(release, /signingConfig = signingConfigs\.findByName\('upload'\)/);
assert.doesNotMatch(release, /signingConfigs\.debug/);
assert.match(generated, /<application [^>]*android:usesCleartextTraffic="false"/);

// Whoever changes the phone's font, display size or language, or unfolds it, keeps what was typed.
const [, followed] = /android:configChanges="([^"]+)"/.exec(generated);
const sizes = [
  'fontScale',
  'fontWeightAdjustment',
  'density',
  'screenSize',
  'smallestScreenSize',
  'screenLayout',
];
for (const change of [...sizes, 'locale', 'layoutDirection']) {
  assert.ok(followed.split('|').includes(change), `The activity starts anew with another ${change}`);
}

// The app that Android has ended is opened by a link or message: the activity's first intent is an old one.
const activity = read('android/app/src/main/java/sa/tarvik/app/MainActivity.kt');
assert.match(activity, /fun onNewIntent\(.+\{\s+setIntent\(intent\)/, 'It opens where it was first opened');

// Firebase falls back to the app's icon, a white square, and to a channel called "Miscellaneous".
const [, icon] = /default_notification_icon" android:resource="@drawable\/(\w+)"/.exec(generated) ?? [];
const push = 'platform/push/android/src/main';
assert.ok(existsSync(join(root, push, `res/drawable/${icon}.xml`)), `There is no icon ${icon}`);
const channel = JSON.parse(read('firebase.json'))['react-native'].messaging_android_notification_channel_id;
assert.match(
  read(`${push}/java/sa/tarvik/push/MessageChannelModule.kt`),
  new RegExp(`CHANNEL = "${channel}"`),
);
