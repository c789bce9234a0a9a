/** The text control inside a bottom sheet: it makes the sheet leave room for the keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';

/** The property by which a text field reports a tap. */
export const tapProps = (tapped?: () => void) => ({ onPress: tapped });

/** Lets a drag close the keyboard. */
export const keyboardDismissMode = 'on-drag';

/** A control of several lines is as high as its text by itself. */
export const growsWithText = {};
