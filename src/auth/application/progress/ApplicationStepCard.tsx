import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import type { SectionStatus, WriterApplication } from '@/core/records/application';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { ApplicationStep } from '../applicationSteps';
import { statusLook } from './statusLook';

const CHANGE_MS = 250;

interface ApplicationStepCardProps {
  stepData: ApplicationStep;
  stepStatus: SectionStatus | undefined;
  application: WriterApplication;
}

/** One step with its status. A press opens the screen on which it is done. */
export function ApplicationStepCard({
  stepData,
  stepStatus,
  application,
}: ApplicationStepCardProps) {
  const theme = useThemeStyles();
  const { baseStyles, colors } = theme;
  const { key, title, url, desc } = stepData;
  const chatId = application.chat_info?.id ?? null;
  const look = statusLook(stepStatus, theme);
  const isInactive = stepStatus === 'inactive';
  const isClosed = isInactive || (key === 'interview' && chatId === null);

  const open = () => {
    const params = {
      sectionKey: key,
      sectionTitle: title,
      id: Auth.currentUserValue?.id,
      type: 'profile',
      chat: { chat_id: chatId },
      applicant: true,
    } as const;
    navigate(url, params);
  };

  return (
    <Pressable
      accessibilityRole="button"
      disabled={isClosed}
      onPress={open}
      style={({ pressed }) => [
        styles.card,
        // Fainter than the others in both themes, with a text that can still be read.
        isInactive ? { backgroundColor: `${colors.ui6}99` } : baseStyles.bgUI7,
        pressed && baseStyles.bgUI8,
      ]}
    >
      <View style={styles.icon}>
        {look && (
          <Animated.View
            key={stepStatus}
            entering={ZoomIn.duration(CHANGE_MS)}
            accessibilityRole="image"
            accessibilityLabel={look.name}
            style={[styles.disc, { backgroundColor: `${look.color}1F` }]}
          >
            {look.icon}
          </Animated.View>
        )}
      </View>
      <AppText size={12} tone="second" style={styles.text}>
        <AppText size={12} weight="semibold">
          {title}:{' '}
        </AppText>
        {desc}
      </AppText>
      {!isClosed && (
        <ChevronRight
          size={20}
          strokeWidth={1.5}
          color={stepStatus === 'approved' ? colors.ui4 : (look?.color ?? colors.ui1)}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  icon: { width: 32, height: 32 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1 },
});
