import { StyleSheet, Text, View } from 'react-native';
import { SvgIcon, svgList } from '@/ui/icons';
import * as marks from '@/ui/icons/markIcons';
import { useThemeStyles } from '@/ui/theme';
import { Sample } from '../Sample';

const icons = Object.entries(svgList);

export function Icons() {
  const { colors, txtStyles } = useThemeStyles();
  return (
    <>
      <Sample title="svgList, each in its own box, at 14 and at 24">
        <View style={styles.grid}>
          {icons.map(([name, icon]) => (
            <View key={name} style={styles.cell}>
              <View style={styles.sizes}>
                <SvgIcon url={icon} color={colors.ui1} />
                <SvgIcon url={icon} color={colors.ui1} size={14} />
                <SvgIcon url={icon} color={colors.ui1} size={24} />
              </View>
              <Text allowFontScaling={false} style={[styles.name, txtStyles.txtUI3]}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </Sample>
      <Sample title="Marks">
        <View style={[styles.grid, styles.marks]}>
          {Object.entries(marks).map(([name, Mark]) => (
            <Mark key={name} color={colors.primary} />
          ))}
          <marks.CheckCircleIcon size={70} color={colors.success} />
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { width: 111, gap: 6 },
  sizes: { flexDirection: 'row', alignItems: 'center', height: 26, gap: 12 },
  name: { fontSize: 10 },
  marks: { alignItems: 'center' },
});
