import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useParams } from '@/ui/navigation/routes';
import { NetSocialFormComponent } from './NetSocialFormComponent';

/** Gives an account that came from a social provider a password. */
export default function NetSocialScreen() {
  const { socialData, provider } = useParams<'NetSocial'>();
  const navigation = useNavigation();
  const title = socialData.userInfo?.user?.email ? 'Create a password' : 'Add your email';

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return <NetSocialFormComponent socialData={socialData} provider={provider} />;
}
