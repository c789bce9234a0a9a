import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomerProfileCard } from '@/account/profile/CustomerProfileCard';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { OrderListItem } from '@/core/records/order';
import { openNewOrder } from '@/orderForm/openNewOrder';
import { svgList } from '@/ui/icons';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { HeaderAction } from '@/ui/navigation/HeaderAction';
import { useParams } from '@/ui/navigation/routes';
import { OrderCard } from './card/OrderCard';

/** A customer's public profile with their last orders. Customers can edit their own one here. */
export default function ProfileScreen() {
  const params = useParams<'ProfileScreen' | 'BiddingProfileScreen'>();
  const { profile } = params;
  const isOwn = !('hideEdit' in params && params.hideEdit);
  const navigation = useNavigation();
  const { isCustomer } = useUser();
  const orders = usePagedList(() => Profile.getProfileOrders<OrderListItem>(profile.id), {
    reloadOn: ['orders:OPENED'],
    isLive: true,
  });

  useLayoutEffect(() => {
    if (!isOwn) return;
    const edit = () => {
      const { nickname, avatar } = { ...profile, ...Profile.currentUserBlock };
      navigate('EditPublicProfile', { profile: { ...profile, nickname, avatar } });
    };
    navigation.setOptions({
      headerRight: () => (
        <HeaderAction icon={svgList.editProfile} size={22} label="Edit profile" pressed={edit} />
      ),
    });
  }, [navigation, isOwn, profile]);

  return (
    <PagedList
      list={orders}
      failed="The orders could not be loaded"
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <View style={styles.card}>
          <CustomerProfileCard account={profile} isOwn={isOwn} />
        </View>
      }
      ListEmptyComponent={
        <EmptyList
          type="orders"
          text1="PROFILE_VIEW.NO_LAST_ORDER"
          addButton={isCustomer}
          buttonText="PROFILE_VIEW.PLACE_ORDER"
          addButtonAction={() => void openNewOrder()}
        />
      }
      renderItem={({ item }) => (
        <OrderCard order={item} status="opened" type="profile" isStatic={!isOwn} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 12 },
  card: { marginTop: 12, marginBottom: 8 },
});
