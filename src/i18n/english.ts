// A module of its own, so that the browser build has a file of this name.
export { EN_TRANSLATIONS as default } from './en';
