/** A browser keeps a focused field in sight by itself. */
export { TextInput as SheetTextInput } from 'react-native';
