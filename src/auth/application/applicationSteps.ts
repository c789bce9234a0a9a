import { isIOS } from '@/core/isIOS';
import type { SectionKey } from '@/core/records/application';
import { AppConfig } from '@/core/settings/config';
import { depositTerms } from './deposit/depositTerms';

type StepRoute =
  | 'ContactsScreen'
  | 'ProfileWriterScreen'
  | 'ApplicationSectionScreen'
  | 'PaymentAccountList'
  | 'ApplicationDepositScreen'
  | 'Chat';

export interface ApplicationStep {
  key: SectionKey;
  title: string;
  /** The screen on which the step is done. */
  url: StepRoute;
  desc: string;
}

/** Apps from the App Store must not take this payment. */
const isWithoutPayment = isIOS && AppConfig.mode === 'prod';

/** In the order in which an applicant goes through them. */
export function applicationSteps(): ApplicationStep[] {
  const steps: ApplicationStep[] = [
    {
      key: 'contacts',
      title: 'Contact information',
      url: 'ContactsScreen',
      desc: 'name, verified email and phone number',
    },
    {
      key: 'profile',
      title: 'Profile',
      url: 'ProfileWriterScreen',
      desc: 'avatar, nickname, about, subjects, language and education degree',
    },
    {
      key: 'id_verification',
      title: 'ID verification',
      url: 'ApplicationSectionScreen',
      desc: 'valid government ID, passport or driver’s licence',
    },
    {
      key: 'education',
      title: 'Education certificates',
      url: 'ApplicationSectionScreen',
      desc: 'valid academic degree certificate',
    },
    {
      key: 'experience',
      title: 'Work experience',
      url: 'ApplicationSectionScreen',
      desc: 'CV, screenshots of work accounts in other services',
    },
    {
      key: 'samples',
      title: 'Writing samples',
      url: 'ApplicationSectionScreen',
      desc: `samples of completed ${isIOS ? 'jobs' : 'academic papers'}`,
    },
    {
      key: 'payment',
      title: 'Payment account',
      url: 'PaymentAccountList',
      desc: 'Add a valid personal payment account and verify it',
    },
    {
      key: 'deposit',
      title: 'Add Deposit',
      url: 'ApplicationDepositScreen',
      desc: `Deposit ${depositTerms().price} USD via personal verified payment account.`,
    },
    {
      key: 'interview',
      title: 'Interview',
      url: 'Chat',
      desc: 'Interview with account manager',
    },
  ];
  return steps.filter(({ key }) => !isWithoutPayment || (key !== 'payment' && key !== 'deposit'));
}
