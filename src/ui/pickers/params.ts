import type { CountryEntry } from '@/core/profile/countries';
import type { InputField } from './inputField';
import type { SelectField, SelectOption } from './selectField';

interface BigInputParams {
  input: InputField;
  /** With the key "instructions": the text is HTML and keeps its formatting. */
  isHtml?: boolean;
  /** The caller is the order form, which sends its analytics events itself. */
  newForm?: boolean;
}

type TextReceiver =
  | { orderCreateFlag: true; onInputChange: (field: 'description', text: string) => void }
  | { orderCreateFlag?: false; onInputChange: (field: InputField, text: string) => void };

declare module '@/core/navigation' {
  interface Routes {
    /** Each of these screens hands its result to the callback; going back hands nothing over. */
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
