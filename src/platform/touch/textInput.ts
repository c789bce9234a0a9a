/** The text control inside a bottom sheet. A browser keeps a focused field in sight by itself. */
export { TextInput as SheetTextInput } from 'react-native';

/** The property by which a text field reports a tap. */
export const tapProps = (tapped?: () => void) => ({ onClick: tapped });

/** A browser scrolls to a focused field. With "on-drag", the field would then lose the focus. */
export const keyboardDismissMode = 'none';

/** Makes a control of several lines as high as its text. */
export const growsWithText = { fieldSizing: 'content' } as object;
