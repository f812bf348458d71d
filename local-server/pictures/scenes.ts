import { createRandom } from '../random';
import { drawExterior, type Outside } from './exterior';
import { drawInterior, type Room } from './interior';

export type Scene = Outside | Room;

const outside: readonly string[] = ['villa', 'tower', 'shop', 'land', 'retreat'] satisfies Outside[];
const inside: readonly string[] = ['living', 'majlis', 'bedroom', 'kitchen', 'bathroom'] satisfies Room[];
export const isScene = (name: string): name is Scene => outside.includes(name) || inside.includes(name);
const isOutside = (scene: Scene): scene is Outside => outside.includes(scene);

/** One picture of a home as SVG, the same for the same seed. */
export function drawScene(scene: Scene, seed: number) {
  const random = createRandom(seed);
  // The first numbers of neighbouring seeds lie close together.
  for (let skipped = 0; skipped < 5; skipped += 1) random.next();
  return isOutside(scene) ? drawExterior(random, scene) : drawInterior(random, scene);
}
