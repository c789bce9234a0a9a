/** What a writer wishes for on the feedback board. */
export interface Idea {
  id: number;
  text: string;
  /** User ids. */
  voters: number[];
}
