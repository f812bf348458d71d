import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

const refused = [
  ['platform/map/a.ts', "import '@/ui-kit';", 'platform/ knows only the device'],
  ['ui-kit/theme/a.ts', "import '@/app/core/config';", 'ui-kit/ no screen, no store and no server'],
  ['app/shell/a.ts', "import '@/local-server/world';", 'app/ the server by its contract only'],
  ['app/texts/a.ts', "import '@/app/domain';", 'Imports run downwards'],
  ['app/api/a.ts', "export const load = () => import('@/app/state');", 'Imports run downwards'],
  ['app/components/map/a.ts', "import '..';", 'Name the file itself'],
  ['app/state/a.ts', "export * from '../core/config';", 'through the @/ alias'],
  ['app/screens/Map/a.ts', "import '@/app/screens/Chat/bubble';", 'by route name'],
  ['app/screens/Map/b.ts', "import '../Chat';", 'by route name'],
  ['app/screens/Map/markers/a.ts', "import '../../Chat';", 'by route name'],
  ['app/screens/Map/markers/price/a.ts', "import '../../../Chat';", 'by route name'],
  ['app/domain/a.ts', "export { Platform } from 'react-native';", 'lives in platform/'],
  ['app/screens/Map/c.ts', "export { navigate } from '@/app/core/navigation';", 'by useAppNavigation'],
  ['app/screens/Map/d.ts', "import { useNavigation } from '@react-navigation/native';", 'useAppNavigation'],
] as const;

test('the linter refuses what a file may not import, and names the better way', () => {
  const folder = mkdtempSync(join(tmpdir(), 'imports-'));
  for (const name of ['biome.json', 'scripts/imports.grit', '.gitignore']) cpSync(name, join(folder, name));
  for (const [file, line] of refused) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), line);
  }
  const { stdout } = spawnSync(resolve('node_modules/.bin/biome'), ['lint', '--reporter=github'], {
    cwd: folder,
    encoding: 'utf8',
  });
  rmSync(folder, { recursive: true });

  const lines = stdout.split('\n');
  expect(refused.map(([file]) => lines.find((line) => line.includes(`/${file},`)))).toEqual(
    refused.map(([, , reason]) => expect.stringContaining(reason)),
  );
});
