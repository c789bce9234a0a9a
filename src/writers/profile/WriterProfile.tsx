import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackToApplication } from '@/auth/application/BackToApplication';
import type { ApplicationStepParams } from '@/auth/application/params';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { useBottomInset } from '@/ui/useBottomInset';
import { WriterCard } from '../card/WriterCard';
import { ProfileHireBar } from '../hire/ProfileHireBar';
import type { WriterParams } from '../params';
import { CustomerControls } from './CustomerControls';
import { ReviewCard } from './ReviewCard';
import { ReviewTools } from './ReviewTools';
import { useProfileHeader } from './useProfileHeader';
import { useReviewRates } from './useReviewRates';
import { useReviews } from './useReviews';
import { useWriterProfile } from './useWriterProfile';
import { WriterAbout } from './WriterAbout';
import { WriterStatistics } from './WriterStatistics';

const INFO = 0;
const STATISTICS = 1;
const REVIEWS = 2;

type WriterProfileProps = ApplicationStepParams & WriterParams & { id: number };

/** The writer's card above three tabs, of which the last one is a long list. */
export function WriterProfile({
  type,
  applicant,
  sectionTitle = '',
  currOrder,
  invite,
  fromList,
  ...source
}: WriterProfileProps) {
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const bottom = useBottomInset();
  const { isCustomer } = useUser();
  const { bid, changeBid, isInvited, toggleBlock, ...writer } = useWriterProfile({
    ...source,
    currOrder,
  });
  const { record: profile, load } = writer;
  const reviews = useReviews(source.id);
  const rates = useReviewRates(source.id);
  const [tab, setTab] = useState(INFO);
  useProfileHeader({ profile, type, reviews, toggleBlock: () => void toggleBlock() });

  if (!profile) {
    return <RecordFrame of={writer} failed="The profile could not be loaded" />;
  }

  const edit = () => navigate('EditWriterProfileScreen', { profile });

  const header = (
    <View style={styles.header}>
      {applicant && <BackToApplication title={sectionTitle} />}
      <View style={[styles.sections, applicant && styles.belowStrip]}>
        <WriterCard
          writer={profile}
          bid={bid}
          order={currOrder}
          type={type}
          fromList={fromList}
          fromBidding={Boolean(bid)}
          isInvite={Boolean(invite)}
          invitedInList={isInvited}
          writerScreen
          showUnblock
          unblockWriter={toggleBlock}
          inviteBid={navigation.goBack}
        />
        <View style={[styles.tabs, baseStyles.bgUI7]}>
          <SegmentedControl
            values={[
              translate('WRITER.INFO'),
              translate('WRITER.STATISTIC'),
              translate('WRITER.REVIEWS'),
            ]}
            selected={tab}
            select={setTab}
          />
        </View>
        {tab === INFO && (
          <WriterAbout writer={profile} edit={type === 'profile' ? edit : undefined} />
        )}
        {tab === STATISTICS && <WriterStatistics writer={profile} />}
      </View>
      {tab === REVIEWS && reviews.rows && rates.isOffered && (
        <ReviewTools reviews={reviews} rates={rates} />
      )}
    </View>
  );

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <PagedList
        list={tab === REVIEWS ? reviews : { rows: [], version: reviews.version, pager: { load } }}
        failed="The reviews could not be loaded"
        renderItem={({ item: review }) => (
          <View style={styles.review}>
            {/* Rows are reused: without the key, a review may appear with its text unfolded. */}
            <ReviewCard key={review.id} review={review} />
          </View>
        )}
        ListHeaderComponent={header}
        ListEmptyComponent={
          tab === REVIEWS ? (
            <EmptyList
              type="reviews"
              text1="WRITER.NOTHING_HERE"
              text2="WRITER.EXPERT_NOT_HAVE_REVIEW"
              resZero={reviews.order.rate !== undefined}
            />
          ) : null
        }
        contentContainerStyle={{ paddingBottom: isCustomer ? 16 : 16 + bottom }}
      />
      {isCustomer && (
        <CustomerControls
          writer={profile}
          toggleBlock={() => void toggleBlock()}
          inviteTo={invite ? currOrder?.id : undefined}
          isInvited={isInvited}
          hireBar={
            bid && currOrder ? (
              <ProfileHireBar
                bid={bid}
                order={currOrder}
                wr={profile}
                change={changeBid}
                undeclined={() => void load()}
              />
            ) : undefined
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingBottom: 8 },
  sections: { paddingVertical: 12, paddingHorizontal: 16, gap: 8 },
  belowStrip: { paddingTop: 0 },
  // The line under the open tab keeps clear of the round corners.
  tabs: { paddingHorizontal: 12, borderRadius: 12 },
  review: { paddingHorizontal: 16, paddingBottom: 8 },
});
