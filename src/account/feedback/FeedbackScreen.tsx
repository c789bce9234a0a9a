import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { useLeave } from '@/ui/navigation/useLeave';
import { useTitle } from '@/ui/navigation/useTitle';
import { OutsidePage } from '@/ui/OutsidePage';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { boardAddress } from './boardAddress';

/** The board opens this address when the user closes it. */
const CLOSE_PAGE = 'close-sleek.html';

/** The board on which writers ask for improvements. */
export default function FeedbackScreen() {
  const { sleekplanToken } = useUser();
  useTitle('');
  return sleekplanToken ? <Board token={sleekplanToken} /> : <ScreenLoading />;
}

function Board({ token }: { token: string }) {
  const { baseStyles, dark } = useThemeStyles();
  const leave = useLeave();
  // Another theme would load the page again, and what was typed there would be lost.
  const [source] = useState(() => ({ uri: boardAddress(token, dark) }));
  return (
    <OutsidePage
      title="Feedback board"
      source={source}
      onStart={(address) => {
        if (address.includes(CLOSE_PAGE)) leave();
      }}
      loading={
        <View style={[styles.fill, baseStyles.bgUI7]}>
          <ScreenLoading />
        </View>
      }
      failed="The feedback board did not load"
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
