/** What a screen reader says of a control. Monitoring records labels, so they omit the value. */
export const labelAndValue = (name: string, value?: string | null) => ({
  accessibilityLabel: name,
  accessibilityValue: value ? { text: value } : undefined,
});
