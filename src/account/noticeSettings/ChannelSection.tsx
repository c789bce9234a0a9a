import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import type { NotificationGroup } from '@/core/records/account';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { SwitchRow } from '../settings/SwitchRow';
import { type Channel, groupNames } from './channels';

interface ChannelSectionProps {
  channel: Channel;
  groups: NotificationGroup[];
  /** The contact that this channel needs is confirmed. */
  isOpen: boolean;
  change: (id: number, isOn: boolean) => void;
}

/** One channel, with a switch for each group of notifications. */
export function ChannelSection({ channel, groups, isOpen, change }: ChannelSectionProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { field, title, missing } = channel;
  return (
    <View>
      <AppText heading size={16} weight="semibold" style={styles.title}>
        {title}
      </AppText>
      {groups.map((group, place) => {
        const about = translate(groupNames[place] ?? 'TABS.NOTIFICATIONS');
        return (
          <SwitchRow
            key={group.id}
            leftSideText={about}
            switchName={`${title}: ${about}`}
            switchValue={group[field] ?? false}
            onValueChangeSwitch={(isOn) => change(group.id, isOn)}
            disableSwitch={!isOpen}
          />
        );
      })}
      {!isOpen && (
        <View style={[styles.missing, baseStyles.bgUI7, baseStyles.brUI6]}>
          <TriangleAlert size={30} strokeWidth={1.5} color={colors.danger} />
          <AppText style={styles.text}>{missing}</AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  missing: {
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
  },
  text: { flex: 1 },
});
