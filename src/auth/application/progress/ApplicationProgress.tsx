import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import { signOut } from '@/core/auth/signOut';
import { showFlash } from '@/core/failures/flash';
import { later } from '@/core/later';
import type { WriterApplication } from '@/core/records/application';
import { translate } from '@/core/texts';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { StateBadge } from '@/ui/StateBadge';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { applicationSteps } from '../applicationSteps';
import { ApplicationRating } from './ApplicationRating';
import { ApplicationStepCard } from './ApplicationStepCard';
import { StepTrack } from './StepTrack';

const REFRESHING_MS = 2000;

interface ApplicationProgressProps {
  application: WriterApplication;
  onRefresh: () => void;
}

/** An application under way: its state, and every step that leads to its approval. */
export function ApplicationProgress({ application, onRefresh }: ApplicationProgressProps) {
  const { baseStyles } = useThemeStyles();
  const [steps] = useState(applicationSteps);
  const { id, state, rating, manager, sections } = application;
  const isDeclined = state === 'declined';

  useEffect(() => {
    if (isDeclined) void signOut().then(() => showFlash('Your application was declined', 'info'));
  }, [isDeclined]);

  const refresh = () => {
    onRefresh();
    return later(REFRESHING_MS);
  };

  return (
    <ScrollView
      style={baseStyles.background}
      contentContainerStyle={styles.page}
      refreshControl={<ListRefresh refresh={refresh} />}
    >
      <View style={[styles.header, baseStyles.bgUI7]}>
        <AppText heading weight="semibold">
          {translate('APPLICATION.APPLICATION')} #{id}
        </AppText>
        <View style={styles.row}>
          <StateBadge state={state} />
          {Boolean(manager?.nickname) && (
            <>
              <View style={[styles.divider, baseStyles.bgUI5]} />
              <AppText size={12} tone="second" style={styles.manager}>
                {translate('APPLICATION.MANAGER')}:{' '}
                <AppText size={12} weight="semibold">
                  {manager?.nickname}
                </AppText>
              </AppText>
            </>
          )}
        </View>
        <StepTrack statuses={steps.map(({ key }) => sections[key])} />
        <ApplicationRating rating={rating} />
      </View>
      <LayoutAnimationConfig skipEntering>
        {steps.map((step) => (
          <ApplicationStepCard
            key={step.key}
            stepData={step}
            stepStatus={sections[step.key]}
            application={application}
          />
        ))}
      </LayoutAnimationConfig>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 12, paddingHorizontal: 16, gap: 6 },
  header: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    gap: 10,
    marginBottom: 4,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  divider: { width: 1, height: 16 },
  manager: { flexShrink: 1 },
});
