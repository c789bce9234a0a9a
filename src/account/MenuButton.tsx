import { RowButton } from '@/ui/button/RowButton';
import { IconCard, type IconCardProps } from './IconCard';

interface MenuButtonProps extends IconCardProps {
  busy?: boolean;
  press: () => void;
}

/** A menu row that opens something, unless it is locked. */
export function MenuButton({ busy, press, ...row }: MenuButtonProps) {
  if (row.lockStatus) return <IconCard {...row} />;
  return (
    <RowButton role="button" busy={busy} onPress={press}>
      <IconCard {...row} />
    </RowButton>
  );
}
