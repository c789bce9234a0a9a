import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { svgList } from '@/ui/icons';
import { HeaderAction } from '@/ui/navigation/HeaderAction';
import { useTitle } from '@/ui/navigation/useTitle';
import { chooseAction } from '@/ui/sheet/chooseAction';
import type { WriterParams } from '../params';
import type { useReviews } from './useReviews';

interface ProfileHeader {
  profile?: PublicProfile;
  type: WriterParams['type'];
  reviews: Pick<ReturnType<typeof useReviews>, 'isFiltering' | 'wasSorted'>;
  toggleBlock: () => void;
}

/** Once the reviews have been sorted, the title is the writer's name. */
function titleOf(
  { nickname }: PublicProfile,
  { isFiltering, wasSorted }: ProfileHeader['reviews'],
) {
  if (isFiltering) return translate('LOADING');
  if (!nickname) return translate('SIDEBAR.PUBLIC_PROFILE');
  return wasSorted ? nickname : translate('SIDEBAR.WRITER_PROFILE');
}

/** Names the screen, and lets owners edit their profile and customers block the writer. */
export function useProfileHeader({ profile, type, reviews, toggleBlock }: ProfileHeader) {
  const navigation = useNavigation();
  const { isCustomer } = useUser();
  const title = profile && titleOf(profile, reviews);

  useTitle(title);

  useLayoutEffect(() => {
    if (!profile || type === 'position') return;
    const isBlocked = profile.is_blocked ?? false;
    const openBlockActionSheet = () =>
      chooseAction([
        {
          text: translate(isBlocked ? 'BLOCK_WRITER.UNBLOCK_WRITER' : 'BLOCK_WRITER.TITLE'),
          choose: toggleBlock,
          destructive: !isBlocked,
        },
      ]);
    const actions = {
      edit: () => (
        <HeaderAction
          icon={svgList.edit}
          size={22}
          label="Edit profile"
          pressed={() => navigate('EditWriterProfileScreen', { profile })}
        />
      ),
      block: () => (
        <HeaderAction
          icon={svgList.ellipsis}
          size={24}
          label="More"
          pressed={openBlockActionSheet}
        />
      ),
    };
    const action = type === 'profile' ? actions.edit : isCustomer && actions.block;
    navigation.setOptions({ headerRight: action || undefined });
  }, [navigation, profile, type, isCustomer, toggleBlock]);
}
