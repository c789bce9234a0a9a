import { translate } from '@/core/texts';
import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    Orders: undefined;
    OrdersList: undefined;
    Jobs: undefined;
    JobsList: undefined;
    OrderScreen: {
      id: string | number;
      showPrivateModal?: boolean;
      /** The record or id that a local notice carried. */
      order?: unknown;
      status?: 'available';
    };
    DetailsScreen: undefined;
    DescriptionModal: undefined;
    SearchScreen: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');

export const ordersTabRoutes = defineRoutes({
  OrdersList: { load: coming, options: () => ({ title: translate('TABS.ORDERS') }) },
});

export const jobsTabRoutes = defineRoutes({
  JobsList: { load: coming, options: () => ({ title: translate('TABS.JOBS') }) },
});

/** Over the signed-in shell. */
export const orderRoutes = defineRoutes({
  OrderScreen: { load: coming, options: () => ({ title: 'Order' }) },
  DetailsScreen: { load: coming, options: () => ({ title: 'Order details' }) },
  DescriptionModal: { load: coming, options: () => ({ title: 'Description' }) },
  SearchScreen: {
    load: coming,
    options: () => ({ title: translate('SEARCH'), headerShown: false, ...modalOnIOS }),
  },
});
