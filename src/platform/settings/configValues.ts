export type ConfigRecord = Readonly<Record<string, unknown>>;

/** The values that can be set remotely. The app declares each of them, with its default. */
export interface RemoteValues {}
export type RemoteKey = keyof RemoteValues & string;

const ON = /^(1|true|t|yes|y|on)$/i;

/** Every value travels as text: a list or an object as its JSON. */
export function configTexts(values: ConfigRecord): Record<string, string> {
  const texts = Object.entries(values).map(([key, value]) => [
    key,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  return Object.fromEntries(texts);
}

/** Remote values, or the defaults where there are none. An unknown key is `false` and "". */
export class ConfigValues {
  private defaults: Record<string, string> = {};

  constructor(private active: Record<string, string> = {}) {}

  setDefaults(values: ConfigRecord) {
    this.defaults = configTexts(values);
  }

  activate(values: Record<string, string>) {
    this.active = values;
  }

  getString(key: RemoteKey) {
    return this.active[key] ?? this.defaults[key] ?? '';
  }

  getBoolean(key: RemoteKey) {
    return ON.test(this.getString(key));
  }
}
