import { navigationRef } from '@/core/navigation';

const GATES = ['UpdateApp', 'WorksApp'];

/** Whether the app is closed behind a page that offers no way past it. */
export function isGateOpen() {
  const root = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.name : undefined;
  return root !== undefined && GATES.includes(root);
}
