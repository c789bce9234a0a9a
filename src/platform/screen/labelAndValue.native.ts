/** What a screen reader says of a control. Monitoring records labels, so the value is no part of it. */
export const labelAndValue = (name: string, value?: string | null) => ({
  accessibilityLabel: name,
  accessibilityValue: value ? { text: value } : undefined,
});
