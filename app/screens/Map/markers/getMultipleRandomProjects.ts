const MOST_PROJECTS = 10;

export function getMultipleRandomProjects<Project>(projects: readonly Project[]) {
  const ranked = projects.map((project) => ({ project, rank: Math.random() }));
  ranked.sort((one, other) => one.rank - other.rank);
  return ranked.slice(0, MOST_PROJECTS).map(({ project }) => project);
}
