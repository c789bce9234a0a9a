import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Flash, flashes, outdatedErrors } from '@/core/failures/flash';
import { navigationRef, topScreenKey } from '@/core/navigation';
import { TopLayer } from '@/platform/screen/topLayer';
import { FlashMessage } from './FlashMessage';

/** The height of a header. Messages begin below it, so that the back button stays free. */
const HEADER = 56;
/** More would cover the screen, so the others wait. */
const SHOWN_AT_ONCE = 4;
/** An error that was shown this long is removed when its page is left. */
const SEEN_MS = 1000;

interface Held extends Flash {
  key: number;
  screen?: string;
  since: number;
}

interface Messages {
  held: Held[];
  /** The key of the first message that was shown after there had been none. */
  first: number;
}

let lastKey = 0;

/** Adds a message. If the same one is shown already, its time starts again. */
function withFlash({ held, first }: Messages, flash: Flash): Messages {
  const same = held.find(({ text, kind }) => text === flash.text && kind === flash.kind);
  const key = same?.key ?? ++lastKey;
  const told = { ...flash, key, screen: topScreenKey(), since: Date.now() };
  return {
    held: same ? held.map((each) => (each === same ? told : each)) : [...held, told],
    first: held.length > 0 ? first : key,
  };
}

/** Removes errors of pages that the user has left. */
function withoutOld({ held, first }: Messages): Messages {
  const screen = topScreenKey();
  const isOld = (flash: Held) =>
    flash.kind === 'danger' && flash.screen !== screen && Date.now() - flash.since > SEEN_MS;
  return { held: held.filter((flash) => !isOld(flash)), first };
}

/** Shows the app's short messages at the top of the screen, one below the other. */
export function FlashHost() {
  const { top } = useSafeAreaInsets();
  const [{ held, first }, setMessages] = useState<Messages>({ held: [], first: 0 });

  useEffect(
    () => flashes.subscribe((flash) => setMessages((before) => withFlash(before, flash))),
    [],
  );

  useEffect(() => navigationRef.addListener('state', () => setMessages(withoutOld)), []);

  const keepOnly = (isKept: (flash: Held) => boolean) =>
    setMessages((before) => ({ ...before, held: before.held.filter(isKept) }));

  useEffect(
    () => outdatedErrors.subscribe((outdated) => keepOnly(({ text }) => text !== outdated)),
    [],
  );

  return (
    // A new layer for each series of messages: a screen opened since then may cover the former one.
    <TopLayer key={first}>
      <View style={[styles.host, { top: top + HEADER + gap }]} pointerEvents="box-none">
        {held.slice(0, SHOWN_AT_ONCE).map((flash) => (
          <FlashMessage
            key={flash.key}
            flash={flash}
            since={flash.since}
            onEnd={() => keepOnly(({ key }) => key !== flash.key)}
          />
        ))}
      </View>
    </TopLayer>
  );
}

const gap = 8;

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 16, right: 16, gap, zIndex: 1000, alignItems: 'center' },
});
