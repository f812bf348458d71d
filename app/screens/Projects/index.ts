// Rows of projects, shown among the search results.
export { BookableProjectHighlight } from './strips/BookableProjectHighlight';
export { ProjectsList } from './strips/ProjectsList';
