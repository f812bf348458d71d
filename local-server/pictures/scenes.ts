import { createRandom } from '../random';
import { drawExterior, type Exterior } from './exterior';
import { drawInterior, type Room } from './interior';

export type Scene = Exterior | Room;

const outside: readonly string[] = ['villa', 'tower', 'shop', 'land', 'retreat'] satisfies Exterior[];
const inside: readonly string[] = ['living', 'majlis', 'bedroom', 'kitchen', 'bathroom'] satisfies Room[];
export const isSceneName = (name: string): name is Scene => outside.includes(name) || inside.includes(name);
const isOutside = (scene: Scene): scene is Exterior => outside.includes(scene);

/** Draws a picture of a home as SVG. The same seed gives the same picture. */
export function drawScene(scene: Scene, seed: number) {
  const random = createRandom(seed);
  // Skip the first random numbers, because they are similar for neighboring seeds.
  for (let skipped = 0; skipped < 5; skipped += 1) random.next();
  return isOutside(scene) ? drawExterior(random, scene) : drawInterior(random, scene);
}
