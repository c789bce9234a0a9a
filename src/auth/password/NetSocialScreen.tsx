import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { SocialPasswordForm } from './SocialPasswordForm';

/** Gives an account that came from a social provider a password. */
export default function NetSocialScreen() {
  const { socialData, provider } = useParams<'NetSocial'>();
  const title = socialData.userInfo?.user?.email ? 'Create a password' : 'Add your email';

  useTitle(title);

  return <SocialPasswordForm socialData={socialData} provider={provider} />;
}
