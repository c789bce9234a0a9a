import type { CountryEntry } from '@/core/profile/countries';
import type { InputField } from './inputField';
import type { SelectField, SelectOption } from './selectField';

interface BigInputParams {
  input: InputField;
  /** With the key "instructions": the text is HTML and keeps its formatting. */
  isHtml?: boolean;
  /** The caller is the order form, which counts its events itself. */
  newForm?: boolean;
}

type TextReceiver =
  | { orderCreateFlag: true; onInputChange: (field: 'description', text: string) => void }
  | { orderCreateFlag?: false; onInputChange: (field: InputField, text: string) => void };

declare module '@/core/navigation' {
  interface Routes {
    /** Each of these hands its result to the callback; leaving by back hands nothing back. */
    SelectCodeModal: {
      items: readonly CountryEntry[];
      /** The two letters of the country that is chosen now. */
      selectedCode?: string;
      onGoBack: (country: CountryEntry) => void;
    };
    MultiSelect: {
      select: SelectField;
      /** The values that are chosen now. */
      value: readonly SelectOption['value'][];
      onSelectChange: (select: SelectField, values: SelectOption['value'][]) => void;
    };
    BigInput: BigInputParams & TextReceiver;
  }
}
