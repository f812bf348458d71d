const { splitRelease } = require('./splitRelease');

interface ModuleDescription {
  now?: string[];
  later?: string[];
  size?: number;
}

function makeGraph(modules: Record<string, ModuleDescription>) {
  const dependencies = Object.entries(modules).map(([path, { now = [], later = [], size = 10 }]) => {
    const needed = [...now, ...later];
    const code = `__d(function(){return "${'.'.repeat(size)}"})`;
    return [
      path,
      {
        path,
        output: [{ type: 'js/module', data: { code } }],
        dependencies: new Map(
          needed.map((absolutePath) => [
            absolutePath,
            { absolutePath, data: { data: { asyncType: later.includes(absolutePath) ? 'async' : null } } },
          ]),
        ),
      },
    ] as const;
  });
  return { dependencies: new Map(dependencies) };
}

interface File {
  filename: string;
  source: string;
  metadata: { isAsync?: boolean; requires?: string[] };
}

const built = [
  { filename: 'js/runtime-1.js', originFilename: 'runtime', source: '', metadata: { requires: [] } },
  { filename: 'js/__common-1.js', originFilename: 'common', source: '', metadata: { requires: [] } },
  { filename: 'js/Old-1.js', originFilename: 'Old.ts', source: '', metadata: { isAsync: true } },
  {
    filename: 'js/index-1.js',
    originFilename: 'app/index.ts',
    source: '__d(0,{"0":1,"paths":{"5":"/js/Old-1.js"}});',
    metadata: { requires: ['js/__common-1.js', 'js/runtime-1.js'] },
  },
];

test('code shared by several screens loads with the first of them, not at the start', () => {
  const graph = makeGraph({
    '/app/index.ts': { now: ['/theme'], later: ['/Form/index.ts', '/Offer', '/Plain'] },
    '/theme': {},
    '/Form/index.ts': { now: ['/theme', '/fields', '/phone'] },
    '/Offer': { now: ['/fields', '/phone'], later: ['/Form/index.ts'] },
    '/Plain': { now: ['/theme'] },
    '/fields': { now: ['/theme', '/checks'], size: 5000 },
    '/checks': {},
    '/phone': {},
  });
  const paths = [...graph.dependencies.keys()];
  const files: File[] = splitRelease(built, '/app/index.ts', graph, (path: string) => paths.indexOf(path));
  const [runtime, start, ...later] = files;
  expect(runtime?.filename).toBe('js/runtime-1.js');
  expect(start?.metadata.requires).toEqual(['js/runtime-1.js']);
  expect(start?.source).not.toContain('Old-1');

  const scope: { laterFiles: Record<string, string[]> } = { laterFiles: {} };
  new Function('globalThis', '__d', String(start?.source))(scope, () => undefined);
  const loaded = Object.entries(scope.laterFiles).map(([id, addresses]) => {
    const modules: (string | undefined)[] = [];
    for (const address of addresses) {
      const file = later.find(({ filename }) => `/${filename}` === address);
      new Function('__d', String(file?.source))((_: unknown, defined: number) =>
        modules.push(paths[defined]),
      );
    }
    return [paths[Number(id)], modules.sort(), addresses.map((address) => address.replace(/-.*/, ''))];
  });
  expect(loaded).toEqual([
    ['/Form/index.ts', ['/Form/index.ts', '/checks', '/fields', '/phone'], ['/js/shared', '/js/Form']],
    ['/Offer', ['/Offer', '/checks', '/fields', '/phone'], ['/js/shared', '/js/Offer']],
    ['/Plain', ['/Plain'], ['/js/Plain']],
  ]);
});
