import type { OrderDraftDefaults } from '@/core/orders/draft/orderFormParams';
import type { Directory, DirectoryEntry, QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { DraftFields } from '@/core/records/orderDraft';

/** Goes on with a draft, or starts a new order from the defaults. */
export type FirstStepParams =
  | { draftOrder: Order; draftDirectory?: Directory | null; is_similar?: true }
  | { draftDefault: OrderDraftDefaults; writer?: number };

/** The picker calls `goBackAction` with the chosen entry. Going back calls nothing. */
interface PickerParams {
  /** What is chosen now: a value, or the title of a subject. */
  value?: number | string | null;
  goBackAction: (entry: DirectoryEntry) => void;
}

/** Only set by the older steps: the customer has proposed the price. */
type ManualPrice = { manualPrice?: boolean } | undefined;

declare module '@/core/navigation' {
  interface Routes {
    FirstStepDeadline: FirstStepParams;
    SecondStepRequir: undefined;
    ThirdStepRequir: undefined;
    OrderDetailsScreen: undefined;
    FourthStepMain: ManualPrice;
    FifthStepMain: ManualPrice;
    EditDeadlineScreen: undefined;

    AssignmentType: PickerParams;
    ServicesScreen: PickerParams;
    EducationLevel: PickerParams;
    LanguagesScreen: PickerParams;
    Subject: PickerParams;
    NumberOfSource: PickerParams;
    CitationStyle: PickerParams;
    AssignmentSize: {
      size: DraftFields;
      unit: QuantityTypeKey;
      typeTitle?: string;
      goBackAction: (size: DraftFields) => void;
    };
    PromoCode: { goBackAction: (promocode: string) => void };

    DeadlineScreen: undefined;
    RequirementsScreen: undefined;
    SecondRequirementsScreen: undefined;
    SecondNumberOfSources: PickerParams;
    ThirdStepMain: ManualPrice;
  }
}
