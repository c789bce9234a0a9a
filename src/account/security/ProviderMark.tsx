import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Provider } from '@/auth/social/providers';
import { SvgIcon, svgList } from '@/ui/icons';
import { themeColors, useThemeStyles } from '@/ui/theme';

const SIZE = 44;

interface ProviderMarkProps {
  provider: Provider;
  /** The user's picture at that service. */
  avatar?: string | null;
}

/** A service's logo, or the user's picture there with the logo in its corner. */
export function ProviderMark({ provider: { Logo }, avatar }: ProviderMarkProps) {
  const { baseStyles } = useThemeStyles();
  const [hasFailed, setFailed] = useState(false);
  if (!avatar) {
    return (
      <View style={[styles.disc, styles.logo, baseStyles.brUI5]}>
        <Logo />
      </View>
    );
  }
  return (
    <View>
      <View style={[styles.disc, styles.dark]}>
        {hasFailed ? (
          <SvgIcon url={svgList.user} size={24} color={themeColors.white} />
        ) : (
          <Image
            source={avatar}
            alt=""
            contentFit="cover"
            onError={() => setFailed(true)}
            style={styles.disc}
          />
        )}
      </View>
      <View style={styles.corner}>
        <View style={styles.small}>
          <Logo />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  logo: { borderWidth: 1, backgroundColor: themeColors.white },
  dark: { backgroundColor: themeColors.darkUI6 },
  corner: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.white,
  },
  small: { transform: [{ scale: 0.55 }] },
});
