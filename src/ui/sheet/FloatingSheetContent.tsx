import { StyleSheet, View } from 'react-native';
import { Button } from '../button/Button';
import { OrangeInfoIcon, SvgIcon, svgList } from '../icons';
import { AppText } from '../text/AppText';

interface DetachContentProps {
  /** Shows that something went well; without it the picture warns. */
  icon?: boolean;
  headerInfo: string;
  info: string;
  btnText: string;
  pressed: () => void;
}

/** The body of a small sheet that tells one thing and offers one action. */
export function FloatingSheetContent({
  icon,
  headerInfo,
  info,
  btnText,
  pressed,
}: DetachContentProps) {
  return (
    <View style={styles.body}>
      <View style={styles.header}>
        {icon ? <SvgIcon url={svgList.checkCircle} /> : <OrangeInfoIcon />}
        <AppText heading size={16} weight="semibold" style={styles.title}>
          {headerInfo}
        </AppText>
      </View>
      <AppText tone="second">{info}</AppText>
      <View style={styles.button}>
        <Button size={40} color="green" txt={btnText} pressed={pressed} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  title: { flexShrink: 1, marginStart: 4 },
  button: { marginTop: 12 },
});
