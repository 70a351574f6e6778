/**
 * Both forms of the player page take the address to load and its name for screen readers.
 */
export interface PlayerPageProps {
  uri: string;
  label: string;
}
