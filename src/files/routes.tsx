import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

export const fileRoutes = defineRoutes({
  FilesInstruction: {
    load: () => import('./instructions/FilesInstructions'),
    options: () => ({ headerShown: false, ...slidesUp }),
  },
});
