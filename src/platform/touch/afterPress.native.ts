/** On a phone, a field keeps its focus until the button has taken the press. */
export const afterPress = (act: () => void) => act();
