import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { DescriptionEntry } from './DescriptionEntry';
import { RowAction } from './RowAction';

interface UnsentCommentProps {
  text: string;
  isSending: boolean;
  sendAgain: () => void;
  drop: () => void;
}

/** A comment that is on its way or did not get through. */
export function UnsentComment({ text, isSending, sendAgain, drop }: UnsentCommentProps) {
  return (
    <DescriptionEntry sender={{ nickname: 'You' }} text={text}>
      <View style={styles.foot}>
        <AppText size={12} tone={isSending ? 'second' : 'danger'} style={styles.state}>
          {isSending ? 'Sending…' : 'Not sent'}
        </AppText>
        {!isSending && (
          <>
            <SquareButton icon={svgList.close} label="Delete the comment" pressed={drop} />
            <RowAction txt={translate('FILES_LIST.TRY_AGAIN')} pressed={sendAgain} />
          </>
        )}
      </View>
    </DescriptionEntry>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  state: { flex: 1 },
});
