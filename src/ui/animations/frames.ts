import { css } from 'react-native-reanimated';

/** How a part differs from its place and look in the finished picture. */
interface Pose {
  x?: number;
  y?: number;
  rotate?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  opacity?: number;
}

/** Poses by the moment at which they are reached, in percent of the animation. */
type Poses = Record<number, Pose>;

const HIDDEN: Pose = { opacity: 0 };

/** Fades in while it moves from the given pose to its place. `at` and `length` are in percent. */
export function comeIn(at: number, from: Pose, length = 7): Poses {
  const hidden = { ...from, ...HIDDEN };
  return { 0: hidden, [at]: hidden, [at + length]: {} };
}

/** Grows from nothing, for a moment a little too large. */
export function popIn(at: number): Poses {
  const nothing = { scale: 0.01, opacity: 0 };
  return { 0: nothing, [at]: nothing, [at + 3]: { scale: 1.18 }, [at + 5.5]: {} };
}

/** Keyframes from poses. Without poses for 0 and 100, a part begins and ends at its place. */
export function frames(poses: Poses) {
  return css.keyframes(
    Object.fromEntries(
      Object.entries({ 0: {}, 100: {}, ...poses }).map(([moment, pose]: [string, Pose]) => {
        const { x = 0, y = 0, rotate = 0, scale = 1, scaleX = scale, scaleY = scale } = pose;
        return [
          `${moment}%`,
          {
            opacity: pose.opacity ?? 1,
            transform: [
              { translateX: x },
              { translateY: y },
              { rotate: `${rotate}deg` },
              { scaleX },
              { scaleY },
            ],
          },
        ];
      }),
    ),
  );
}
