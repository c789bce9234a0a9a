import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

export const pickerRoutes = defineRoutes({
  SelectCodeModal: {
    load: () => import('./SelectCodeModal'),
    options: () => ({ title: 'Country codes', ...modalOnIOS }),
  },
  MultiSelect: { load: () => import('./MultiSelectModal'), options: () => ({ title: '' }) },
  BigInput: {
    load: () => import('./BigInput'),
    options: () => ({ title: '', ...modalOnIOS }),
  },
});
