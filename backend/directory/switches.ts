export const remoteConfig: Record<string, unknown> = {
  app_works: false,
  app_updates: false,
  app_available: { show_page: false },
  app_cut: false,
  soc_auth_google: true,
  soc_auth_fb: true,
  soc_auth_apple: true,
  google_pay_enabled: true,
  apple_pay_enabled: true,
  re_captcha: true,
  short_order_form: false,
  show_reviews: true,
  files_in_comments: false,
  new_deactivation_logic: false,
  // The gateway that this server chooses for cards, and those that the app lets it choose.
  deposit_gateway: 'solid',
  gateways: {
    android: ['google_pay', 'mcb', 'mcb_token', 'solid', 'embgateway', 'nmi'],
    ios: ['apple_pay', 'mcb', 'mcb_token', 'solid', 'embgateway', 'nmi'],
  },
};

export const featureFlags: Record<string, unknown> = {
  new_short_order_form: true,
  new_signup_flow: true,
  recaptcha_auth: true,
  rules_tips: true,
  app_new_chat: true,
  app_chat_reply: true,
  files_chat: true,
  check_zip_archive: true,
  edit_assignment_size: true,
  promocode_info: true,
  pick_right_expert: true,
  bid_creation_limit_timers: true,
  bid_card_subject: true,
  sleekplan: true,
};
