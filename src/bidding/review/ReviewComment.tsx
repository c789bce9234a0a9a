import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { TextField } from '@/ui/input/TextField';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ReviewCommentProps {
  text: string;
  change: (text: string) => void;
  /** The field has gained or lost the focus. */
  focus: (isGained: boolean) => void;
  isPosting: boolean;
  post: () => void;
}

/** The field for a comment on the rating, and the button that posts both. */
export function ReviewComment({ text, change, focus, isPosting, post }: ReviewCommentProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { height } = useWindowDimensions();
  const title = translate('REVIEW_CREATE.LEAVE_A_REVIEW');
  return (
    <View style={[styles.block, baseStyles.bgUI7, { borderTopColor: colors.ui6 }]}>
      <View style={styles.comment}>
        <AppText heading size={16} weight="semibold">
          {title}
        </AppText>
        <TextField
          multiline
          accessibilityLabel={title}
          value={text}
          editable={!isPosting}
          onChangeText={change}
          onFocus={() => focus(true)}
          onBlur={() => focus(false)}
          placeholder={translate('REVIEW_CREATE.OPTIONAL_BUT_DESIRED')}
          placeholderTextColor={colors.ui2}
          style={[txtStyles.fs16Regular, styles.field, { maxHeight: height / 3.4 }]}
        />
      </View>
      <PageFoot>
        <Button
          size={48}
          color="primary"
          txt={translate('REVIEW_CREATE.POST_REVIEW')}
          loading={isPosting}
          pressed={post}
        />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1.2, borderTopWidth: 1 },
  comment: { flexGrow: 1, padding: 16, paddingBottom: 0, gap: 8 },
  field: { flexGrow: 1, minHeight: 88, textAlignVertical: 'top' },
});
