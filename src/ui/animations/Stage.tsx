import { createContext, type ReactNode, use, useEffect, useEffectEvent, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type CSSAnimationSettings,
  type CSSKeyframesRule,
  cubicBezier,
  useReducedMotion,
} from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { frames } from './frames';
import { useTones } from './useTones';

/** The side of the square that scenes are drawn in. */
const SIDE = 312;
const MIDDLE = SIDE / 2;

// An animation that repeats fades out before it starts again.
const startOver = frames({ 93: {}, 98: { opacity: 0 }, 100: { opacity: 0 } });

const Clock = createContext<CSSAnimationSettings>({});

interface StageProps {
  size?: number;
  seconds: number;
  /** Repeats; otherwise it plays once and stays on its last picture. */
  loop?: boolean;
  /** Called after the time of one run, also when the animation is turned off. */
  onEnd?: () => void;
  children: ReactNode;
}

/**
 * The round background of a scene, and the timing that its parts share. With reduced motion, the
 * last picture is shown at once.
 */
export function Stage({ size = SIDE, seconds, loop = false, onEnd, children }: StageProps) {
  const still = useReducedMotion();
  const { ink } = useTones();
  // Each scene needs an id of its own: a browser takes the first gradient with that id on the page.
  const ground = useId();
  const endless = loop && !still;
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const timer = setTimeout(() => end(), 1000 * seconds);
    return () => clearTimeout(timer);
  }, [seconds]);
  const clock: CSSAnimationSettings = {
    animationDuration: still ? '1ms' : `${seconds}s`,
    animationIterationCount: endless ? 'infinite' : 1,
    animationFillMode: 'both',
    animationTimingFunction: cubicBezier(0.35, 0, 0.2, 1),
  };
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <View style={[styles.scene, { transform: [{ scale: size / SIDE }] }]}>
        <Clock value={clock}>
          <Part x={0} y={0} width={SIDE} height={SIDE}>
            <Defs>
              <LinearGradient id={ground} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={ink} stopOpacity={0} />
                <Stop offset="1" stopColor={ink} stopOpacity={0.15} />
              </LinearGradient>
            </Defs>
            <Circle cx={MIDDLE} cy={MIDDLE} r={148} fill={`url(#${ground})`} />
          </Part>
          {endless ? <Group motion={startOver}>{children}</Group> : children}
        </Clock>
      </View>
    </View>
  );
}

interface PartProps {
  /** The area of the scene that the part is drawn in. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** The point that it turns and grows around; its middle when left out. */
  origin?: string;
  motion?: CSSKeyframesRule;
  children: ReactNode;
}

/** One moving piece of a scene, drawn in the scene's coordinates. */
export function Part({ x, y, width, height, origin, motion, children }: PartProps) {
  const clock = use(Clock);
  return (
    <Animated.View
      style={[
        { position: 'absolute', left: x, top: y, width, height, transformOrigin: origin },
        motion && { ...clock, animationName: motion },
      ]}
    >
      <Svg width={width} height={height} viewBox={`${x} ${y} ${width} ${height}`}>
        {children}
      </Svg>
    </Animated.View>
  );
}

/** Parts that move together. */
export function Group({ motion, children }: { motion: CSSKeyframesRule; children: ReactNode }) {
  const clock = use(Clock);
  return (
    <Animated.View
      needsOffscreenAlphaCompositing
      style={[styles.group, { ...clock, animationName: motion }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  group: { position: 'absolute', width: SIDE, height: SIDE },
  scene: { width: SIDE, height: SIDE, transformOrigin: 'top left' },
});
