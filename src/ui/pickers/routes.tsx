import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    SelectCodeModal: undefined;
    MultiSelect: undefined;
    BigInput: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');

export const pickerRoutes = defineRoutes({
  SelectCodeModal: { load: coming, options: () => ({ title: 'Country codes', ...modalOnIOS }) },
  MultiSelect: { load: coming, options: () => ({ title: '' }) },
  BigInput: { load: coming, options: () => ({ title: '', ...modalOnIOS }) },
});
