import { lazy, Suspense } from 'react';
import { View } from 'react-native';

// All flags together are large, and few screens show one.
const FlagPicture = lazy(() => import('./FlagPicture'));

interface CountryFlagProps {
  /** The country's two letters. */
  code: string;
  /** The width; the flag is two thirds as high. */
  size: number;
}

export function CountryFlag({ code, size }: CountryFlagProps) {
  const height = Math.round((size * 2) / 3);
  return (
    <View aria-hidden style={{ width: size, height, borderRadius: 2, overflow: 'hidden' }}>
      <Suspense>
        <FlagPicture code={code} width={size} height={height} />
      </Suspense>
    </View>
  );
}
