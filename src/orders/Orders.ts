import { Constants } from '@/core/constants';
import { HttpClient } from '@/core/httpClient';
import type { Directory, DirectoryEntry } from '@/core/records/directory';
import type { VasFeature } from '@/order_form/orderFormParams';

/** The lists of the directory whose rows are a value and its title. */
type TitledList = {
  [List in keyof Directory]: Directory[List] extends DirectoryEntry[] ? List : never;
}[keyof Directory];

/** The requests of the order features. */
export const Orders = {
  /** The add-on catalogue. */
  getVAS: () => HttpClient.get<{ objects: VasFeature[] }>('/features/vas/'),

  /** The title of a value of the directory. */
  getValue: (value: number, list: TitledList) =>
    Constants.directoryValue?.[list].find((entry) => entry.value === value)?.title ?? '-',
};
