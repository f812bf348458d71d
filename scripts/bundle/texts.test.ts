const { serializeModule } = require('./graph');
const { splitTexts } = require('./texts');

const TABLE = '/app/texts/table/index.ts';
const SUBJECT = '/app/texts/table/subject.ts';

const code: Record<string, string> = {
  '/app/index.ts': `__d(function(g,r,i,a,m,e,d){show(x ? "hello" : "a b"); strings(\`status_\${x}\`)})`,
  '/app/domain.ts': '__d(function(g,r,i,a,m,e,d){e.labels={villa:1}})',
  '/node_modules/kit.js': '__d(function(g,r,i,a,m,e,d){"loans"})',
  [TABLE]: '__d(function(g,r,i,a,m,e,d){e.translations={...r(d[0]).subject}})',
  [SUBJECT]: `__d(function(g,r,i,a,m,e,d){e.subject={hello:1,"a b":2,villa:3,loans:4,status_1:5,state:6}})`,
};

test('the first load contains only the texts that it uses, and imports that show texts load all of them', () => {
  const paths = Object.keys(code);
  const getId = (path: string) => paths.indexOf(path);
  const module = (path: string) => ({
    path,
    output: [{ type: 'js/module', data: { code: code[path] } }],
    dependencies: new Map(
      path === TABLE ? [[SUBJECT, { absolutePath: SUBJECT, data: { data: { asyncType: null } } }]] : [],
    ),
  });
  const dependencies = new Map(paths.map((path) => [path, module(path)]));
  const start = new Set(dependencies.values());
  const imports = new Map([
    ['/Screen', new Set([dependencies.get(TABLE)])],
    ['/map', new Set([dependencies.get('/node_modules/kit.js')])],
  ]);
  const whole = [...start].map((each) => serializeModule(each, getId)).join('\n');
  const split = splitTexts(whole, start, imports, { dependencies }, getId);

  const scope: { texts?: object } = {};
  const exported: { translations?: object } = {};
  const defined: number[] = [];
  new Function('__d', split.code)((factory: (...given: unknown[]) => void, id: number) => {
    defined.push(id);
    if (id === getId(TABLE)) factory(scope, null, null, null, null, exported);
  });
  expect(defined.sort()).toEqual([0, 1, 2, 3]);
  expect(exported.translations).toEqual({ hello: 1, 'a b': 2, villa: 3, status_1: 5 });

  const [later, ...others] = split.files;
  expect(others).toEqual([]);
  expect(later.paths).toEqual(['/Screen']);
  new Function('texts', later.source)(scope.texts);
  expect(exported.translations).toMatchObject({ loans: 4, state: 6 });
});
