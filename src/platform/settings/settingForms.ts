const WEB_ADDRESS = /^https?:\/\/[^\s/]+\S*$/;
const CLIENT_ID = /^\S{40}$/;
const SECRET = /^[A-Za-z0-9]{16}$/;

/** The settings that the app cannot do without, and what each looks like. */
const settingForms = {
  MODE: /^(prod|dev|local)$/,
  API_URL: WEB_ADDRESS,
  SOCKET: /^[^\s/:]+(:\d+)?(\/\S*)?$/,
  SOCKET_CHAT: /^wss?:\/\/[^\s/]+\/\S*$/,
  REFERER: WEB_ADDRESS,
  FILES_URL: WEB_ADDRESS,
  BILLING: WEB_ADDRESS,
  DOMAIN: WEB_ADDRESS,
  API_CLIENT_ID_ANDROID: CLIENT_ID,
  API_CLIENT_ID_IOS: CLIENT_ID,
  SECRET_ANDROID: SECRET,
  SECRET_IOS: SECRET,
};

export type RequiredSetting = keyof typeof settingForms;

export const requiredSettings = Object.keys(settingForms) as RequiredSetting[];

/** Says what is wrong with a setting, if anything is. */
export function faultOf(name: RequiredSetting, value: string | undefined) {
  if (!value) return `The setting EXPO_PUBLIC_${name} is missing.`;
  if (!settingForms[name].test(value)) return `The setting EXPO_PUBLIC_${name} is malformed.`;
  return undefined;
}
