import { translate } from '@/core/texts';
import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

const step = (title: string) => () => ({ title });

const picker = (title: string) => () => ({ title, ...modalOnIOS });

const optionPicker = () => import('./pickers/OptionPicker');

/** The wizard's own stack. */
export const stepRoutes = defineRoutes({
  FirstStepDeadline: {
    load: () => import('./deadline/FirstStepDeadline'),
    options: step('What is your Deadline?'),
  },
  SecondStepRequir: {
    load: () => import('./requirements/SecondStepRequir'),
    options: step('Order Requirements'),
  },
  ThirdStepRequir: {
    load: () => import('./size/ThirdStepRequir'),
    options: step('Order Requirements'),
  },
  AssignmentType: { load: optionPicker, options: picker('Assignment Type') },
  ServicesScreen: { load: optionPicker, options: picker(translate('DRAFT_ORDER.ORDER_TYPE')) },
  EducationLevel: { load: optionPicker, options: picker(translate('DRAFT_ORDER.ACADEMIC_LEVEL')) },
  LanguagesScreen: { load: optionPicker, options: picker('Language') },
  AssignmentSize: { load: () => import('./size/AssignmentSize'), options: picker('Pages') },
  PromoCode: { load: () => import('./confirm/PromoCode'), options: picker('Promo code') },
  OrderDetailsScreen: {
    load: () => import('./details/OrderDetailsScreen'),
    options: step('Order Details'),
  },
  NumberOfSource: { load: optionPicker, options: picker('Number of Sources') },
  Subject: { load: optionPicker, options: picker('Subject') },
  CitationStyle: { load: optionPicker, options: picker(translate('DRAFT_ORDER.CITATION_STYLE')) },
  FourthStepMain: {
    load: () => import('./visibility/FourthStepMain'),
    options: step('Order Visibility'),
  },
  FifthStepMain: {
    load: () => import('./confirm/FifthStepMain'),
    options: step(translate('DRAFT_ORDER.CONFIRM_DETAILS')),
  },
  EditDeadlineScreen: {
    load: () => import('./deadline/EditDeadlineScreen'),
    options: step(translate('DRAFT_ORDER.EDIT_DEADLINE')),
  },

  // The older steps. Nothing opens them today; they differ in a few details.
  DeadlineScreen: {
    load: () => import('./deadline/DeadlineScreen'),
    options: step('What is your Deadline?'),
  },
  RequirementsScreen: {
    load: () => import('./requirements/RequirementsScreen'),
    options: step('Order Requirements'),
  },
  SecondRequirementsScreen: {
    load: () => import('./size/SecondRequirementsScreen'),
    options: step('Order Requirements'),
  },
  SecondNumberOfSources: {
    load: () => import('./size/SecondNumberOfSources'),
    options: picker('Sources'),
  },
  ThirdStepMain: { load: () => import('./details/ThirdStepMain'), options: step('Order') },
});
