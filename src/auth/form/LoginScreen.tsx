import { AuthFormComponent } from './AuthFormComponent';

export default function LoginScreen() {
  return <AuthFormComponent type="login" />;
}
