/** What a screen reader says of a control. Browsers read out the value of fields only. */
export const labelAndValue = (name: string, value?: string | null) => ({
  accessibilityLabel: value ? `${name} ${value}` : name,
});
