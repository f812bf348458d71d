import type { SearchQueriesFindArgs } from '@/contract/generated/server';
import { projects, type StoredProject } from '../market/projects';
import { conditionTest, polygonTest } from '../search';

/** Projects have no rooms or streets of their own: the conditions on these are their units' matter. */
export function findProjects({ where, polygon, from, size, bookable_project_filter }: SearchQueriesFindArgs) {
  const developer = bookable_project_filter?.developer_id;
  const city = conditionTest(where?.city_id ?? {});
  const category = conditionTest(where?.category ?? {});
  const price = conditionTest(where?.price ?? {});
  const id = conditionTest(where?.project_id ?? {});
  const isInside = polygon?.length ? polygonTest(polygon) : () => true;
  const fits = (project: StoredProject) =>
    (!developer || project.developerId === developer) &&
    id(project.id) &&
    city(project.cityId) &&
    project.categories.some(category) &&
    price(project.starting_price ?? 0) &&
    isInside(project);
  const start = from ?? 0;
  return projects.filter(fits).slice(start, start + (size ?? 50));
}
