import type { ReactNode } from 'react';
import type { SectionStatus } from '@/core/records/application';
import { CheckCircleIconSmall, ClockIcon, InfoCircleIconSmall, SvgIcon, svgList } from '@/ui/icons';
import type { ThemeStyles } from '@/ui/theme';

interface StatusLook {
  /** The icon's name for screen readers. */
  name: string;
  color: string;
  icon: ReactNode;
}

/** How a step shows its status; nothing for a status that this version does not know. */
export function statusLook(
  status: SectionStatus | undefined,
  { colors }: Pick<ThemeStyles, 'colors'>,
): StatusLook | undefined {
  const { primary, warning, success, ui2 } = colors;
  switch (status) {
    case 'incomplete':
      return { name: 'To do', color: primary, icon: <InfoCircleIconSmall color={primary} /> };
    case 'updated':
      return { name: 'In review', color: warning, icon: <ClockIcon color={warning} /> };
    case 'approved':
      return { name: 'Approved', color: success, icon: <CheckCircleIconSmall color={success} /> };
    case 'inactive':
      return {
        name: 'Not open yet',
        color: ui2,
        icon: <SvgIcon url={svgList.incompletedIcon} color={ui2} />,
      };
    default:
      return undefined;
  }
}
