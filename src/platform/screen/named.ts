/** A control by its name and its value; a browser reads out no value but that of a field. */
export const named = (name: string, value?: string | null) => ({
  accessibilityLabel: value ? `${name} ${value}` : name,
});
