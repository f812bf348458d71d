// What the list of found listings shows of projects.
export { BookableProjectHighlight } from './strips/BookableProjectHighlight';
export { ProjectsList } from './strips/ProjectsList';
