import { StyleSheet, Text, View } from 'react-native';
import { type Palette, useThemeStyles } from '@/ui/theme';

const RAMP = ['ui1', 'ui2', 'ui3', 'ui4', 'ui5', 'ui6', 'ui7', 'ui8', 'ui9'] as const;
const ACCENTS = [
  'primary',
  'success',
  'danger',
  'cancel',
  'complete',
  'warning',
  'purple',
  'yellow',
] as const;
const SIZES = [30, 26, 24, 20, 18, 16, 14, 12, 10] as const;
const FACES = ['Regular', 'SemiBold', 'Bold'] as const;
const SAMPLE = { Regular: 'Regular', SemiBold: 'Semi', Bold: 'Bold' };
const STATUSES = [
  'BIDDING',
  'IN_PROGRESS',
  'COMPLETED',
  'CANCELED',
  'UNCONFIRMED',
  'DRAFT',
] as const;
const BADGES = [
  'badgePurple',
  'badgeCrimson',
  'badgeYellow',
  'badgeGreen',
  'badgeRed',
  'badgeGray',
  'badgePrimary',
] as const;

export function Colors() {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <>
      <Swatches names={RAMP} />
      <Swatches names={ACCENTS} />

      <View style={[baseStyles.ui7Card, styles.column]}>
        {SIZES.map((size) => (
          <View key={size} style={styles.line}>
            {FACES.map((face) => (
              <Text
                key={face}
                allowFontScaling={false}
                style={[txtStyles[`fs${size}${face}`], txtStyles.txtUI1]}
              >
                {SAMPLE[face]} {size}
              </Text>
            ))}
          </View>
        ))}
      </View>

      <View style={styles.wrap}>
        {STATUSES.map((status) => (
          <View
            key={status}
            style={[baseStyles.orderCardStatus, baseStyles.ph8, baseStyles[status]]}
          >
            <Text allowFontScaling={false} style={[txtStyles.fs12Regular, txtStyles.txtUIWhite]}>
              {status}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.wrap}>
        {BADGES.map((name, index) => (
          <View key={name} style={[baseStyles.badge, baseStyles.badgeh24, baseStyles[name]]}>
            <Text allowFontScaling={false} style={[txtStyles.fs12SemiBold, txtStyles.txtUIWhite]}>
              {index * 17 + 1}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}

function Swatches({ names }: { names: readonly Exclude<keyof Palette, 'pick'>[] }) {
  const { colors, txtStyles } = useThemeStyles();
  return (
    <View style={styles.wrap}>
      {names.map((name) => (
        <View key={name} style={styles.swatch}>
          <View style={[styles.colour, { backgroundColor: colors[name] }]} />
          <Text allowFontScaling={false} style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 65, alignItems: 'center' },
  colour: { width: 65, height: 44, borderRadius: 12 },
});
