const MAX_PROJECTS = 10;

export function getMultipleRandomProjects<Project>(projects: readonly Project[]) {
  const ranked = projects.map((project) => ({ project, rank: Math.random() }));
  ranked.sort((a, b) => a.rank - b.rank);
  return ranked.slice(0, MAX_PROJECTS).map(({ project }) => project);
}
