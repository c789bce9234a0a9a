import type { Settings } from './builtSettings';

/** The addresses of all services when one server provides them, as the local backend does. */
function addressesBeside(apiUrl: string): Settings {
  const [, secure, host, path] = /^http(s?):\/\/([^/\s]+)(\S*?)\/?$/.exec(apiUrl) ?? [];
  if (!host) return {};
  const origin = `http${secure}://${host}`;
  return {
    SOCKET: `${host}${path}`,
    SOCKET_CHAT: `ws${secure}://${host}${path}/stream/chat/`,
    REFERER: origin,
    FILES_URL: `${origin}/files/`,
    BILLING: `${origin}/billing`,
    PAYMENTS: `${origin}/billing`,
    DOMAIN: origin,
    GROWTHBOOK_HOST: `${origin}/dev/flags`,
    AGREEMENT_NEW_URL: `${origin}/files/documents/agreementNew.pdf`,
    AGREEMENT_OLD_URL: `${origin}/files/documents/agreementOld.pdf`,
    WRITER_GUIDE_URL: `${origin}/files/documents/writerGuide.pdf`,
  };
}

/** Fills in the addresses that the settings leave out. */
export function withAddresses(settings: Settings): Settings {
  const given = Object.fromEntries(Object.entries(settings).filter(([, value]) => value));
  return { ...addressesBeside(settings.API_URL ?? ''), ...given };
}
