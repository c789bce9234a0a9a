import type { Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import type { TextFieldHandle } from './TextField';
import type { FocusListeners } from './useFocus';

type InputType =
  'email' | 'changeEmail' | 'password' | 'phone' | 'money' | 'multi' | 'comment' | 'country';

export interface InputProps extends FocusListeners {
  /** The kind of field; a plain one without it. */
  type?: InputType;
  value?: string;
  /** The hint, and for most kinds the label too. */
  placeholder?: string;
  /** Money and password: the label above the field. `placeholder` is then only the hint. */
  caption?: string;
  changeInput?: (text: string) => void;
  isInvalid?: boolean;
  /** Stands in a card, whose padding is margin enough. */
  formInput?: boolean;
  /** E-mail and password: the fixed light look of the sign-in screens. */
  signUp?: boolean;
  /** E-mail and password: light icons in both themes. */
  authColor?: boolean;
  /** Password: one that is being chosen, so that the phone may suggest it. */
  newPassword?: boolean;
  /** To move the focus here, such as from the field before. */
  ref?: Ref<TextFieldHandle>;
  /** Plain field: takes the focus shortly after it has appeared. */
  focuse?: boolean;
  autoFocus?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  editable?: boolean;
  multiline?: boolean;
  selectTextOnFocus?: boolean;
  extraStyle?: StyleProp<TextStyle>;
  /** Dial code: the country whose flag is shown. */
  countryCode?: string;
  /** Long texts: opens the full-screen editor. */
  multiOpen?: () => void;
  /** Comment: the field only opens the editor. */
  multiOpenFlag?: boolean;
  /** Comment: no expand button. */
  newComment?: boolean;
  sizeChange?: TextInputProps['onContentSizeChange'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  returnKeyType?: TextInputProps['returnKeyType'];
}
