const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

// Changes to the native code of packages whose authors haven't released them yet.
const patches = [
  {
    // While a screen closes, each of its views stays in its parent. A pager that still moves then crashes the
    // app, because it can't reuse its pages:
    // https://github.com/software-mansion/react-native-screens/pull/4555
    file: 'react-native-screens/android/src/main/java/com/swmansion/rnscreens/Screen.kt',
    old: /\} else \{(?=\s+child\?\.let \{ view -> it\.startViewTransition\(view\) \})/,
    replacement: '} else if (it !is androidx.core.view.ScrollingView) {',
  },
  {
    // The page around a pager scrolls when the user swipes the pager not quite horizontally. Only pagers
    // inside pagers prevent that: https://github.com/callstack/react-native-pager-view/issues/606
    file: 'react-native-pager-view/android/src/main/java/com/reactnativepagerview/NestedScrollableHost.kt',
    old: 'val orientation = parentViewPager?.orientation',
    replacement: 'val orientation = (parentViewPager ?: child as? ViewPager2)?.orientation',
  },
];

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      for (const { file, old, replacement } of patches) {
        const path = join(mod.modRequest.projectRoot, 'node_modules', file);
        const source = readFileSync(path, 'utf8');
        if (source.includes(replacement)) continue;
        const patched = source.replace(old, replacement);
        if (patched === source) throw new Error(`${file} has changed. Does it still need the patch?`);
        // Don't write into the file: some package managers share it between projects.
        rmSync(path);
        writeFileSync(path, patched);
      }
      return mod;
    },
  ]);
