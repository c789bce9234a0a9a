import { GearsIllustrationDark, GearsIllustrationLight } from '@/app/gates/GearsIllustration';
import { EmailVerified } from '@/app/links/EmailVerified';
import { useThemeStyles } from '@/ui/theme';
import { Sample } from '../Sample';

export function Gates() {
  const { dark } = useThemeStyles();
  return (
    <>
      <Sample title="gears">{dark ? <GearsIllustrationDark /> : <GearsIllustrationLight />}</Sample>
      <Sample title="e-mail verified">
        <EmailVerified close={() => undefined} />
      </Sample>
    </>
  );
}
