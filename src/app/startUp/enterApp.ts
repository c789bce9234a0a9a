import { resetRoute } from '@/core/navigation';
import type { User } from '@/core/records/user';

/** Opens the signed-in shell as the only route. */
export function enterApp(user: User) {
  resetRoute('App', user.role === 'customer' ? 'Orders' : 'Jobs');
}
