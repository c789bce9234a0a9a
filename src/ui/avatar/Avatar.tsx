import { Image } from 'expo-image';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { logged } from '@/core/log';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { SvgIcon, svgList } from '@/ui/icons';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { findAvatar, forgetAvatar, foundAvatar } from './avatarPicture';
import { changePicture, type OwnPicture } from './changePicture';
import { InitialsDisc } from './InitialsDisc';

const APPEAR_MS = 300;
const CORNER_TO_RIM = (1 - Math.SQRT1_2) / 2;
const DOT_RADIUS = 7.5;
/** In points. On smaller pictures the camera is a badge at the edge, on larger ones a strip. */
const STRIP_FROM = 64;

interface AvatarHandle {
  /** Shows a picture that lies on the phone, or the initials. */
  loadLocalFile: (address?: string | null) => void;
}

interface AvatarProps {
  ref?: Ref<AvatarHandle>;
  /** The picture's path at the file host, or a local address. */
  source?: string | null;
  size: number;
  /** Where the initials come from. */
  name?: string | null;
  online?: boolean | null;
  /** Shows the camera badge, through which the signed-in user changes the picture. */
  editable?: boolean;
  pickPhoto?: OwnPicture['pickPhoto'];
  /** Follows later changes of `source`. */
  updateSrc?: boolean;
  /** The purple initials of new bidders. */
  bidsAvatars?: boolean;
  /** The name for screen readers. Without it they skip the picture: a name stands beside it. */
  alone?: string;
}

/** The round picture of a user, or the initials. */
export function Avatar({
  ref,
  source,
  size,
  name,
  online = false,
  editable = false,
  pickPhoto,
  updateSrc = false,
  bidsAvatars = false,
  alone,
}: AvatarProps) {
  const { baseStyles } = useThemeStyles();
  const [firstSource] = useState(source);
  const wanted = (updateSrc ? source : firstSource) ?? '';
  const [picture, setPicture] = useState<{ of: string; uri: string | null }>();
  const uri = picture?.of === wanted ? picture.uri : foundAvatar(wanted);

  // Moves the online dot onto the circle, which ends far from the corner in a large picture.
  const inset = Math.max(0, size * CORNER_TO_RIM - DOT_RADIUS);

  const show = (address: string | null) => setPicture({ of: wanted, uri: address });

  useImperativeHandle(ref, () => ({ loadLocalFile: (address) => show(address ?? null) }));

  // Another avatar may have found the picture since this one was drawn.
  const isShown = useEffectEvent(() => uri !== null);
  useEffect(() => {
    if (isShown()) return;
    let current = true;
    findAvatar(wanted)
      .then((address) => {
        if (current && address) setPicture({ of: wanted, uri: address });
      })
      .catch(logged('Show a picture'));
    return () => {
      current = false;
    };
  }, [wanted]);

  return (
    <View style={[baseStyles.avatar, { width: size, height: size }]}>
      <View
        {...(alone
          ? { role: 'img', accessible: true, 'aria-label': alone }
          : { 'aria-hidden': true })}
      >
        {uri ? (
          <Image
            source={{ uri }}
            // The file itself is the cache, and may change under the same name.
            cachePolicy="none"
            priority="high"
            contentFit="cover"
            alt=""
            transition={isIOS ? APPEAR_MS : 0}
            onError={() => {
              forgetAvatar(wanted);
              show(null);
            }}
            style={[baseStyles.avatar, { width: size, height: size }]}
          />
        ) : (
          <InitialsDisc name={name} size={size} bids={bidsAvatars} />
        )}
      </View>
      {editable && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('PROFILE_VIEW.CHANGE_PHOTO')}
          hitSlop={12}
          style={size < STRIP_FROM ? baseStyles.editSmallAvatar : baseStyles.editAvatar}
          onPress={() => changePicture({ source: wanted, uri, show, pickPhoto })}
        >
          <SvgIcon
            url={svgList.camera}
            size={size < STRIP_FROM ? 11 : 13}
            color={themeColors.darkUI1}
          />
        </Pressable>
      )}
      {online && (
        <View
          style={[
            baseStyles.onlineStatus,
            { bottom: inset - 3, right: inset },
            uri !== null && size === 24 && { width: 12, height: 12 },
          ]}
        />
      )}
    </View>
  );
}
