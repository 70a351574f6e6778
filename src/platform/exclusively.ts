/** Runs the steps of one name one after another; in a browser, those of all tabs. */
export { takeTurn as exclusively } from './turns';
