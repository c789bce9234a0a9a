import { useEffect, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { afterPress } from '@/platform/touch/afterPress';
import { Avatar } from '@/ui/avatar/Avatar';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useParams } from '@/ui/navigation/routes';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { StarRating } from '@/ui/rating/StarRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ReviewComment } from './ReviewComment';
import { usePostReview } from './usePostReview';

/** The comment field appears a moment after the stars. */
const COMMENT_DELAY_MS = { rated: 500, opened: 1000 };

const ease = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** A customer rates the writer of a finished order, and says more about it. */
export default function ReviewScreen() {
  const { order } = useParams<'ReviewScreen'>();
  const { review, executor } = order;
  const { baseStyles } = useThemeStyles();
  const playHaptic = useHaptic();
  const [rating, setRating] = useState(review?.rate_value ?? 0);
  const [text, setText] = useState(review?.review_comment ?? '');
  const [hasComment, setHasComment] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const { isPosting, post } = usePostReview(order);
  useAskBeforeLeaving(text !== (review?.review_comment ?? ''));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const bringComment = (delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      ease();
      setHasComment(true);
    }, delay);
  };
  useEffect(() => {
    if (review) bringComment(COMMENT_DELAY_MS.opened);
    return () => clearTimeout(timer.current);
  }, [review]);

  const rate = (stars: number) => {
    playHaptic();
    setRating(stars);
    if (!hasComment) bringComment(COMMENT_DELAY_MS.rated);
  };
  // When the keyboard closes, the stars come back and would move the button that is being pressed.
  const focus = (isGained: boolean) =>
    afterPress(() => {
      ease();
      setFocused(isGained);
    });

  return (
    <KeyboardPage style={baseStyles.background}>
      {!isFocused && (
        <View style={styles.rating}>
          <Avatar
            size={100}
            source={executor?.avatar}
            name={String(executor?.id)}
            online={executor?.is_online}
          />
          <AppText heading size={20} weight="semibold">
            {translate('REVIEW_CREATE.RATE_WRITER')}
          </AppText>
          <StarRating rating={rating} starSize={hasComment ? 20 : 36} selectedStar={rate} />
          {hasComment && (
            <AppText center tone="second">
              {translate('REVIEW_CREATE.THERE_WAS_SOME')}
            </AppText>
          )}
        </View>
      )}
      {hasComment && (
        <ReviewComment
          text={text}
          change={setText}
          focus={focus}
          isPosting={isPosting}
          post={() => post(rating, text)}
        />
      )}
      <LoadingOverlay quiet shown={isPosting} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  rating: {
    flexGrow: 0.9,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    // Low enough for the button below to be seen on the smallest phones.
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
});
