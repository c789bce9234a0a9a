import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Constants } from '@/core/constants';
import type { FileTypes } from '@/core/records/directory';
import { PressableScale } from '@/ui/button/PressableScale';
import { OptionRow } from '@/ui/filters/OptionRow';
import { SvgIcon, svgList } from '@/ui/icons';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Which types of the directory are offered, by their ids. */
type OfferedTypes = { order_file_types?: { general?: number[]; addons?: number[] } };

const DEFAULT: OfferedTypes = {
  order_file_types: { general: [0, 1, 2, 3], addons: [7, 8, 9, 10] },
};

const offered = (titles: FileTypes = {}, ids: number[] = []) =>
  Object.entries(titles)
    .map(([id, text]) => ({ value: Number(id), text }))
    .filter(({ value }) => ids.includes(value));

interface FilesDocumentSelectProps {
  /** The type that was chosen last. */
  chosen?: number;
  handleIndexChange: (type: number) => void;
}

/** Lets a writer choose the type of a file before it is uploaded. */
export function FilesDocumentSelect({ chosen, handleIndexChange }: FilesDocumentSelectProps) {
  const { baseStyles } = useThemeStyles();
  const sheet = useRef<SheetHandle>(null);
  const { order_file_types: ids } = useFeatureValue<OfferedTypes>('order_file_types', DEFAULT);
  const types = Constants.directoryValue?.order_file_types;
  const sections = [
    { title: 'General:', rows: offered(types?.general, ids?.general) },
    { title: 'Add-ons:', rows: offered(types?.addons, ids?.addons) },
  ];
  const choice = sections.flatMap(({ rows }) => rows).find(({ value }) => value === chosen);

  return (
    <>
      <PressableScale
        handlePress={() => sheet.current?.present()}
        style={[styles.button, baseStyles.brUI5]}
      >
        <AppText tone="primary">{choice?.text ?? ' Select file type'}</AppText>
        <SvgIcon url={svgList.arrowRightDraft} size={16} />
      </PressableScale>
      <AppBottomSheet bottomSheetRef={sheet} enableDynamicSizing>
        <AppText heading size={16} weight="semibold" style={styles.title}>
          Select file type:
        </AppText>
        <BottomSheetScrollView>
          {sections.map(({ title, rows }) => (
            <FileTypeRows
              key={title}
              title={title}
              rows={rows}
              choose={(type) => {
                sheet.current?.dismiss();
                handleIndexChange(type);
              }}
            />
          ))}
        </BottomSheetScrollView>
      </AppBottomSheet>
    </>
  );
}

interface FileTypeRowsProps {
  title: string;
  rows: { value: number; text: string }[];
  choose: (type: number) => void;
}

function FileTypeRows({ title, rows, choose }: FileTypeRowsProps) {
  if (rows.length === 0) return null;
  return (
    <>
      <AppText weight="semibold" tone="second" style={styles.title}>
        {title}
      </AppText>
      {rows.map((row) => (
        <OptionRow key={row.value} item={row} pressed={({ value }) => choose(value)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { marginVertical: 8, marginHorizontal: 16 },
});
