import { isIOS } from '@/core/isIOS';
import { isTablet } from '@/platform/device/device';
import type { Palette } from '../palette';
import { centred, circle } from '../shapes';
import type { Styles } from '../themedStyles';

export const avatars = (colors: Palette) =>
  ({
    avatar: { borderRadius: 50 },
    avatar40: circle(40),
    avatar50: circle(50),
    avatar90: { width: 94, height: 94 },
    avatarCont: circle(44),
    avatarContLeft: {
      flex: 1,
      alignItems: 'flex-start',
      justifyContent: 'center',
      borderRadius: 50,
    },
    avatarContRightMain: { flexDirection: 'row', flex: isTablet && isIOS ? 11 : 5 },
    avatarContRight: { width: '73%', paddingStart: 8 },
    editAvatar: {
      ...centred,
      position: 'absolute',
      alignSelf: 'center',
      bottom: 0,
      width: 48,
      height: 24,
      borderBottomLeftRadius: 100,
      borderBottomRightRadius: 100,
      backgroundColor: '#000000',
      opacity: 0.65,
      zIndex: 99,
    },
    /** A badge at the edge, since a strip would hide half of a small picture. */
    editSmallAvatar: {
      ...circle(22),
      ...centred,
      position: 'absolute',
      bottom: -5,
      right: -5,
      borderWidth: 2,
      borderColor: colors.ui7,
      backgroundColor: '#595959',
      zIndex: 99,
    },
    onlineStatus: {
      ...circle(15),
      position: 'absolute',
      bottom: -3,
      right: 0,
      borderWidth: 3,
      borderColor: colors.ui7,
      backgroundColor: colors.success,
      zIndex: 9999,
    },
    onlineSmall: { right: 0, width: 10, height: 10 },
    onlineBig: { right: 5, width: 15, height: 15 },
    bidAvatarCent: { width: '10%' },
    bidInfo: { width: '60%', alignItems: 'flex-start', paddingStart: 20 },
  }) satisfies Styles;
