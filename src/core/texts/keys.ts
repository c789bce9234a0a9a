import type { translationsEn } from './en';

type Dictionary = typeof translationsEn;

/** Paths to the texts of a dictionary level. Names that hold a dot cannot be reached by a path. */
type PathsIn<Level> = {
  [Name in keyof Level & string]: Name extends `${string}.${string}`
    ? never
    : Level[Name] extends string
      ? Name
      : `${Name}.${PathsIn<Level[Name]>}`;
}[keyof Level & string];

/** Every key that `translate` can look up. */
export type TextKey = PathsIn<Dictionary>;

type TextAt<Path extends string, Level> = Path extends keyof Level
  ? Level[Path]
  : Path extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Level
      ? TextAt<Rest, Level[Name]>
      : never
    : never;

type Trimmed<Name extends string> = Name extends ` ${infer Rest}` | `${infer Rest} `
  ? Trimmed<Rest>
  : Name;

type PlaceholdersOf<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Trimmed<Name> | PlaceholdersOf<Rest>
  : never;

export type TextValue = string | number;

/** Values to fill in by name; those that a text does not hold are ignored. */
export interface TextValues {
  /** The text to use when the key has no entry. */
  defaultValue?: string;
  [placeholder: string]: TextValue | null | undefined;
}

/** What must be handed over with a key: nothing, or the values of its placeholders. */
export type ValuesFor<Key extends TextKey> = [TextKey] extends [Key]
  ? [values?: TextValues]
  : [PlaceholdersOf<TextAt<Key, Dictionary>>] extends [never]
    ? [values?: TextValues]
    : [values: TextValues & Record<PlaceholdersOf<TextAt<Key, Dictionary>>, TextValue>];
