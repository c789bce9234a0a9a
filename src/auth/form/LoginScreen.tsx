import { EmailForm } from './EmailForm';

export default function LoginScreen() {
  return <EmailForm type="login" />;
}
