import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

const forbiddenImports = [
  ['platform/map/a.ts', "import '@/ui-kit';", 'platform/ must not import from ui-kit/'],
  ['ui-kit/theme/a.ts', "import '@/app/core/config';", 'ui-kit/ not from app/'],
  ['app/shell/a.ts', "import '@/local-server/world';", 'app/ not from local-server/'],
  ['app/texts/a.ts', "import '@/app/domain';", 'only from the layers below it'],
  ['app/api/a.ts', "export const load = () => import('@/app/state');", 'only from the layers below it'],
  ['app/components/map/a.ts', "import '..';", 'Import the file itself'],
  ['app/state/a.ts', "export * from '../core/config';", 'Use the @/ alias'],
  ['app/screens/Map/a.ts', "import '@/app/screens/Chat/bubble';", 'only through its index.ts'],
  ['app/screens/Map/b.ts', "import '../Chat';", 'only through its index.ts'],
  ['app/screens/Map/markers/a.ts', "import '../../Chat';", 'only through its index.ts'],
  ['app/screens/Map/markers/price/a.ts', "import '../../../Chat';", 'only through its index.ts'],
  ['app/domain/a.ts', "export { Platform } from 'react-native';", 'belongs in platform/'],
  ['app/screens/Map/c.ts', "export { navigate } from '@/app/core/navigation';", 'Use useAppNavigation'],
  [
    'app/screens/Map/d.ts',
    "import { useNavigation } from '@react-navigation/native';",
    'Use useAppNavigation',
  ],
] as const;

test('the linter rejects forbidden imports and suggests an alternative', () => {
  const parentFolder = mkdtempSync(join(tmpdir(), 'imports-'));
  // A project folder called "app" must not be mistaken for the folder `app/` inside it.
  const folder = join(parentFolder, 'app');
  const allowedFile = 'platform/allowed.ts';
  for (const name of ['biome.json', 'scripts/imports.grit', '.gitignore']) cpSync(name, join(folder, name));
  for (const [file, line] of [
    [allowedFile, "export { Platform } from 'react-native';"],
    ...forbiddenImports,
  ]) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), line);
  }
  const { stdout } = spawnSync(resolve('node_modules/.bin/biome'), ['lint', '--reporter=github'], {
    cwd: folder,
    encoding: 'utf8',
  });
  rmSync(parentFolder, { recursive: true });

  expect(stdout).not.toContain(allowedFile);
  const lines = stdout.split('\n');
  expect(forbiddenImports.map(([file]) => lines.find((line) => line.includes(`/${file},`)))).toEqual(
    forbiddenImports.map(([, , reason]) => expect.stringContaining(reason)),
  );
});
