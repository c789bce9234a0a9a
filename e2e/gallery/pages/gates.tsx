import { View } from 'react-native';
import { GearsIllustrationDark, GearsIllustrationLight } from '@/app/gates/GearsIllustration';
import { EmailVerified } from '@/app/links/EmailVerified';
import { DonePage } from '@/ui/DonePage';
import { NotLoaded } from '@/ui/NotLoaded';
import { useThemeStyles } from '@/ui/theme';
import { Sample } from '../Sample';

const ignore = () => undefined;

export function Gates() {
  const { dark } = useThemeStyles();
  return (
    <>
      <Sample title="gears">{dark ? <GearsIllustrationDark /> : <GearsIllustrationLight />}</Sample>
      <Sample title="e-mail verified">
        <EmailVerified close={ignore} />
      </Sample>
      <Sample wide title="something done">
        <View style={{ height: 300 }}>
          <DonePage title="Your phone number was verified" leave={ignore}>
            You will receive text messages about your orders.
          </DonePage>
        </View>
      </Sample>
      <Sample wide title="something not loaded">
        <NotLoaded title="The writer was not loaded" retry={ignore} />
      </Sample>
    </>
  );
}
