import type { Directory, DirectoryEntry } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import type { OrderDraftDefaults } from '@/core/orders/orderFormParams';
import type { OrderFormStep, SavedValues } from './orderFormStep';

/** The order options together with the add-on catalogue. */
export type FormDirectory = Partial<Directory> & { vasList?: VasFeature[] };

/** The draft on the server; a visitor's has no id. */
export type FormOrder = Partial<Order>;

export type SetValue = (index: number, step: OrderFormStep, values: SavedValues) => void;

/** What the editor of a step gets from the form. */
export interface StepEditorInputs {
  formStep: OrderFormStep[];
  data: OrderFormStep;
  index: number;
  order?: FormOrder;
  defaultOrderData?: OrderDraftDefaults;
  /** The customer may place private orders. */
  budgetAvailable: boolean;
  assignmentTypeCheck?: AssignmentTypeDetails;
  assignmentType?: DirectoryEntry | null;
  directoryInfo: FormDirectory;
  setDirectoryInfo: (directory: FormDirectory) => void;
  vasList?: VasFeature[];
  setValue: SetValue;
}
