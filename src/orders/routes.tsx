import { translate } from '@/core/texts';
import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

export const ordersTabRoutes = defineRoutes({
  OrdersList: {
    load: () => import('./list/OrdersListScreen'),
    options: () => ({ title: translate('TABS.ORDERS') }),
  },
});

export const jobsTabRoutes = defineRoutes({
  JobsList: {
    load: () => import('./list/JobsListScreen'),
    options: () => ({ title: translate('TABS.JOBS') }),
  },
});

const customerProfile = () => import('./ProfileScreen');

/** In the Account tab. */
export const customerProfileRoutes = defineRoutes({
  ProfileScreen: {
    load: customerProfile,
    options: () => ({ title: translate('SIDEBAR.PUBLIC_PROFILE') }),
  },
});

/** Over the signed-in shell. */
export const orderRoutes = defineRoutes({
  OrderScreen: { load: () => import('./screen/OrderScreen'), options: () => ({ title: 'Order' }) },
  DetailsScreen: {
    load: () => import('./details/DetailsScreen'),
    options: () => ({ title: translate('ORDER_DETAILS.ORDER_DETAILS') }),
  },
  BiddingProfileScreen: {
    load: customerProfile,
    options: () => ({ title: 'Customer profile', ...modalOnIOS }),
  },
  DescriptionModal: {
    load: () => import('./details/DescriptionModal'),
    options: () => ({ title: 'Description' }),
  },
  SearchScreen: {
    load: () => import('./search/SearchScreen'),
    options: () => ({ title: translate('SEARCH'), headerShown: false, ...modalOnIOS }),
  },
});
