import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { BadgePulse } from '@/ui/motion/BadgePulse';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { type FileMark, FilesIcon } from './FilesIcon';
import { shortName } from './shortName';

export interface FileCardLook {
  /** In a chat's bubble, which has margins of its own. */
  is_chat?: boolean;
  /** One of the files that wait for the message they belong to. */
  isUploader?: boolean;
  /** In the order form. */
  newForm?: boolean;
}

interface FileCardFrameProps extends Pick<PressableProps, 'onPress' | 'onLongPress'> {
  look: FileCardLook;
  mark: FileMark;
  name: string;
  isNew?: boolean;
  /** Whether the file is one of those chosen; nothing while none can be chosen. */
  isChosen?: boolean;
  /** Before the icon. */
  start?: ReactNode;
  end?: ReactNode;
  /** Below the name. */
  children: ReactNode;
  /** Below the row. */
  foot?: ReactNode;
  /** What a swipe offers. */
  remove?: () => void;
}

/** The look of every file's card: one row, and what stands below it. */
export function FileCardFrame({
  look: { is_chat, isUploader, newForm },
  mark,
  name,
  isNew,
  isChosen,
  start,
  end,
  children,
  foot,
  remove,
  ...presses
}: FileCardFrameProps) {
  const { baseStyles } = useThemeStyles();
  const role = isChosen === undefined ? 'button' : 'checkbox';
  const ground = isUploader || newForm ? baseStyles.bgUI8 : baseStyles.bgUI7;
  return (
    <SwipeableRow
      isSwipeRight={remove !== undefined}
      deleteName={`Delete ${name}`}
      swipe={() => remove?.()}
      rightExtraStyle={styles.swiped}
      rightExtraStyleBtn={styles.delete}
    >
      <View style={[styles.card, ground, baseStyles.brUI6, !is_chat && styles.aside]}>
        <View style={styles.row}>
          <Pressable
            accessibilityRole={presses.onPress ? role : undefined}
            aria-checked={isChosen}
            disabled={!presses.onPress}
            style={styles.content}
            {...presses}
          >
            {start}
            <FilesIcon mark={mark} />
            <View style={styles.texts}>
              {name !== '' && (
                <View style={styles.line}>
                  {isNew && <BadgePulse />}
                  <AppText style={styles.name}>{shortName(name)}</AppText>
                </View>
              )}
              {children}
            </View>
          </Pressable>
          {end}
        </View>
        {foot && <View style={[styles.foot, baseStyles.borderTopUI6]}>{foot}</View>}
      </View>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12 },
  aside: { marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 66 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  // A long word breaks within the card.
  name: { flexShrink: 1, minWidth: 0 },
  foot: { gap: 12, marginHorizontal: 12, paddingVertical: 8 },
  swiped: { paddingEnd: 16 },
  delete: { width: 56, borderRadius: 12 },
});
