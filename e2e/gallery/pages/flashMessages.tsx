import { useEffect } from 'react';
import { View } from 'react-native';
import { type Flash, showFlash } from '@/core/failures/flash';
import { FlashHost } from '@/ui/flash/FlashHost';

const samples: [Flash['kind'], string][] = [
  ['danger', 'Connection error. Check your internet connection'],
  ['success', 'The link was successfully sent to the mail'],
  ['warning', 'You can upload up to 10 files at a time'],
  ['info', 'Text copied'],
];

export function FlashMessages() {
  useEffect(() => {
    for (const [kind, text] of samples) showFlash(text, kind, 60_000);
  }, []);
  return (
    <View style={{ minHeight: 320 }}>
      <FlashHost />
    </View>
  );
}
