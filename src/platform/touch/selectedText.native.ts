/** On a phone no press selects text. */
export const hasSelectedText = () => false;
