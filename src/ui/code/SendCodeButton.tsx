import { Text } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SendCodeButtonProps {
  /** What the button says before the first code was sent. */
  first: string;
  wasSent: boolean;
  /** The time until another code can be sent. */
  secondsLeft: number;
  send: () => unknown;
}

/** Sends a one-time code, and another one once that has had time to arrive. */
export function SendCodeButton({ first, wasSent, secondsLeft, send }: SendCodeButtonProps) {
  const { txtStyles } = useThemeStyles();
  const question = translate('AUTH.TWO_AUTH.RECEIVE_CODE');
  if (secondsLeft > 0) {
    return (
      <AppText tone="second" center>
        {question}
        {'\n'}
        {translate('AUTH.TWO_AUTH.SEND_ANOTHER')}{' '}
        <Text style={txtStyles.txtUI1}>{secondsLeft}</Text> {translate('AUTH.TWO_AUTH.SECONDS')}.
      </AppText>
    );
  }
  return (
    <Button
      size={48}
      color="neutral7"
      txt={wasSent ? `${question} ${translate('AUTH.TWO_AUTH.SEND_AGAIN')}` : first}
      pressed={send}
    />
  );
}
