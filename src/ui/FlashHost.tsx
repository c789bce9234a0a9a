import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Flash, flashes } from '@/core/flash';
import { FlashMessage } from './flash/FlashMessage';

/** More would cover the screen; the others follow as these go. */
const shownAtOnce = 4;

interface Held extends Flash {
  key: number;
}

let lastKey = 0;

/** Adds a message, unless the same one is there already. */
function withFlash(held: Held[], flash: Flash): Held[] {
  const isThere = held.some(({ text, kind }) => text === flash.text && kind === flash.kind);
  return isThere ? held : [...held, { ...flash, key: ++lastKey }];
}

/** Shows the app's short messages at the top of the screen, one below the other. */
export function FlashHost() {
  const { top } = useSafeAreaInsets();
  const [held, setHeld] = useState<Held[]>([]);

  useEffect(() => flashes.subscribe((flash) => setHeld((before) => withFlash(before, flash))), []);

  const remove = (key: number) => setHeld((before) => before.filter((flash) => flash.key !== key));

  return (
    <View style={[styles.host, { top: top + gap }]} pointerEvents="box-none">
      {held.slice(0, shownAtOnce).map((flash) => (
        <FlashMessage key={flash.key} flash={flash} onEnd={() => remove(flash.key)} />
      ))}
    </View>
  );
}

const gap = 8;

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 16, right: 16, gap, zIndex: 1000, alignItems: 'center' },
});
