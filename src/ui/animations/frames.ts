import { css } from 'react-native-reanimated';

/** Where a part stands against its place in the picture; what is left out is as drawn. */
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

/** Moves from another pose to its place. */
export function comeIn(at: number, from: Pose, length = 7): Poses {
  const hidden = { ...from, ...HIDDEN };
  return { 0: hidden, [at]: hidden, [at + length]: {} };
}

/** Grows from nothing, for a moment a little too large. */
export function popIn(at: number): Poses {
  const nothing = { scale: 0.01, opacity: 0 };
  return { 0: nothing, [at]: nothing, [at + 3]: { scale: 1.18 }, [at + 5.5]: {} };
}

/** An animation from poses; it begins and ends as drawn unless they say otherwise. */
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
