import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { SvgIcon, svgList } from '@/ui/icons';
import { themeColors, useThemeStyles } from '@/ui/theme';
import type { Provider } from '../social/providers';

const SIZE = 90;

interface SocialAvatarProps {
  picture?: string;
  provider: Provider;
}

/** The provider's picture of the user, with the provider's badge. */
export function SocialAvatar({ picture, provider: { Logo } }: SocialAvatarProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={styles.avatar}>
      <View style={[styles.disc, baseStyles.bgUI5]}>
        <SvgIcon url={svgList.user} size={SIZE / 2} color={themeColors.white} />
        {picture && <Image source={picture} contentFit="cover" style={styles.picture} />}
      </View>
      <View style={styles.badge}>
        <Logo />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { width: SIZE, height: SIZE, alignSelf: 'center' },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'rgba(229, 230, 233, 0.6)',
    borderRadius: SIZE / 2,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', inset: 0 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: themeColors.white,
  },
});
