import { RowButton } from '@/ui/button/RowButton';
import { MenuRowContent, type MenuRowContentProps } from './MenuRowContent';

interface MenuRowProps extends MenuRowContentProps {
  press: () => void;
}

/** A menu row that opens something, unless it is locked. */
export function MenuRow({ press, ...row }: MenuRowProps) {
  if (row.lockStatus) return <MenuRowContent {...row} />;
  return (
    <RowButton role="button" onPress={press}>
      <MenuRowContent {...row} />
    </RowButton>
  );
}
