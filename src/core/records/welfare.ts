/** An activity of the app itself, as the shared configuration lists it. */
export interface AppActivity {
  id: string;
  name: string;
  /** Address of a picture. */
  icon: string;
  desc?: string;
  /** The route that it opens. */
  screen: string;
  /** When it counts as new; anything else: never. */
  redRule?: 'day' | 'once' | (string & {});
  needLogin?: boolean;
}
