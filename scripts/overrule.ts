import type { AndroidConfig } from 'expo/config-plugins';

type Application = AndroidConfig.Manifest.ManifestApplication;

/** Sets attributes of the Android app, whatever the manifests of SDKs say of them. */
export function overrule({ $ }: Application, attributes: Record<string, string>) {
  const known = ($ as Record<string, string | undefined>)['tools:replace'];
  const replaced = [...(known ? [known] : []), ...Object.keys(attributes)];
  Object.assign($, attributes, { 'tools:replace': replaced.join() });
}
