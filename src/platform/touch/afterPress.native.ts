/** A field keeps its focus until the press of a button has been taken. */
export const afterPress = (act: () => void) => act();
