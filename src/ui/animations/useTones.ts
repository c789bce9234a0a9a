import { useThemeStyles } from '@/ui/theme';

const light = {
  ink: '#42445A',
  paper: '#FFFFFF',
  /** Sheets that stand further back. */
  paperBehind: '#F5F5F7',
  field: '#EEF0F6',
  line: '#C9CCDA',
  accent: '#4763D1',
  accentDeep: '#3A52B5',
  accentLight: '#6F87E2',
  accentSoft: '#DAE0F6',
  onAccent: '#FFFFFF',
  warm: '#FFC53D',
  shadow: 'rgba(66, 68, 90, 0.08)',
};

const dark: typeof light = {
  ink: '#CDCDCD',
  paper: '#464A55',
  paperBehind: '#33363F',
  field: '#30333B',
  line: '#757A89',
  accent: '#7A8EF5',
  accentDeep: '#5C71D0',
  accentLight: '#95A5F8',
  accentSoft: '#555D8A',
  onAccent: '#FFFFFF',
  warm: '#FFC53D',
  shadow: 'rgba(0, 0, 0, 0.25)',
};

/** The few colours that all animations are drawn with. */
export function useTones() {
  return useThemeStyles().dark ? dark : light;
}
