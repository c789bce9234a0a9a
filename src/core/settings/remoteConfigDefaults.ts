import { appVersion } from '@/platform/device/device';
import type { DepositGateway } from '../records/billing';
import { AppConfig } from './config';

export interface RemoteBanner {
  score: string;
  title: string;
  description: string;
}

/** The page that closes the app for a while. */
export interface AvailabilityPage {
  show_page: boolean;
  image?: string;
  header?: string;
  text?: string;
  link?: string;
}

const banners = {
  first_banner: {
    score: '700+',
    title: 'Writers online',
    description: 'They are waiting for your assignment right now.',
  },
  second_banner: {
    score: '400+',
    title: 'Top-rated writers',
    description: 'These writers hold a unique status determined through our rating system.',
  },
  third_banner: {
    score: '250+',
    title: 'Writers fit for your order',
    description: 'Our intelligent system searches for suitable writers as you fill out the form.',
  },
  fourth_banner: {
    score: '5',
    title: 'Best matched writers',
    description: 'The AI system will highlight writers with the best-matching skills.',
  },
} satisfies Record<string, RemoteBanner>;

/** Whether a gateway may take cards before the server's values are there. */
const cardGateways: Record<DepositGateway, boolean> = {
  mcb: true,
  mcb_token: true,
  solid: true,
  embgateway: true,
  nmi: false,
};
const allowed = Object.entries(cardGateways).flatMap(([name, isAllowed]) =>
  isAllowed ? name : [],
);

/** What the remote configuration says until the server's values are there. */
export const remoteConfigDefaults = {
  onboarding_variant: 'variantB',
  onboarding_process: true,
  app_version: appVersion,
  soc_auth_fb: true,
  soc_auth_google: true,
  soc_auth_apple: true,
  app_updates: false,
  check_zip_archive: false,
  app_works: false,
  app_uworks: false,
  app_cut: false,
  short_order_form: false,
  google_pay_enabled: true,
  apple_pay_enabled: true,
  show_final_date: true,
  questionary: [
    'Facebook, Instagram',
    'Google',
    'Tiktok',
    'Reddit',
    'Youtube',
    'Discord',
    'Twitch',
    'Other',
  ],
  app_available: { show_page: false } as AvailabilityPage,
  re_captcha: true,
  gateways: {
    android: ['google_pay', ...allowed],
    ios: ['apple_pay', ...allowed],
  },
  default_short_form: {
    language: 1,
    level: 2,
    product: 1,
    quantity: 1,
    space: 1,
    service: 1,
    words_count: 275,
  },
  applicant_deposit: {
    price: 600,
    systems: [{ name: 'Payoneer', email: AppConfig.paymentEmail }],
  },
  show_reviews: true,
  show_bidding_banner: true,
  subject_short_form: false,
  files_in_comments: false,
  new_deactivation_logic: false,
  banner_info: banners,
};

type Defaults = typeof remoteConfigDefaults;

declare module '@/platform/settings/configValues' {
  interface RemoteValues extends Defaults {}
}
