/** A control by its name and its value, which stays out of the name: others may note names down. */
export const named = (name: string, value?: string | null) => ({
  accessibilityLabel: name,
  accessibilityValue: value ? { text: value } : undefined,
});
