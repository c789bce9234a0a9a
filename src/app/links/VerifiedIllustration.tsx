import Svg, { Circle, Defs, Ellipse, G, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

interface Tones {
  paper: string;
  wall: string;
  front: string;
  edge: string;
  detail: string;
  badge: string;
  check: string;
  /** The dark drawing stands on a soft shadow. */
  shadow?: boolean;
}

/** A sheet of paper that rises out of an inbox tray with a check mark on its front. */
function Verified({ paper, wall, front, edge, detail, badge, check, shadow = false }: Tones) {
  return (
    <Svg width={168} height={170} viewBox="0 0 168 170">
      <Defs>
        <RadialGradient id="verified-shadow" cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#000000" stopOpacity={0.3} />
          <Stop offset="1" stopColor="#000000" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      {shadow && <Ellipse cx={84} cy={156} rx={80} ry={13} fill="url(#verified-shadow)" />}
      <Path d="M30 66h108l16 30H14z" fill={wall} />
      <Path d="M30 66h108l4 8H26z" fill="#000000" opacity={0.05} />
      <G transform="rotate(-9 84 60)">
        <Rect
          x={46}
          y={8}
          width={76}
          height={104}
          rx={8}
          fill={paper}
          stroke={edge}
          strokeWidth={1.5}
        />
        <Rect x={58} y={22} width={34} height={6} rx={3} fill={detail} />
        <Rect x={58} y={36} width={52} height={4} rx={2} fill={detail} opacity={0.5} />
        <Rect x={58} y={46} width={52} height={4} rx={2} fill={detail} opacity={0.5} />
        <Rect x={58} y={56} width={40} height={4} rx={2} fill={detail} opacity={0.5} />
      </G>
      <Path
        d="M14 96h36c4 0 6 2 8 6 3 6 8 9 14 9h24c6 0 11-3 14-9 2-4 4-6 8-6h36v50a12 12 0 0 1-12 12H26a12 12 0 0 1-12-12z"
        fill={front}
        stroke={edge}
        strokeWidth={1.5}
      />
      <Path
        d="M14 142v4a12 12 0 0 0 12 12h116a12 12 0 0 0 12-12v-4z"
        fill="#000000"
        opacity={0.05}
      />
      <Circle cx={84} cy={134} r={17} fill="#000000" opacity={0.1} />
      <Circle cx={84} cy={132} r={17} fill={badge} />
      <Path
        d="m76.5 132.5 5 5 10-10.5"
        fill="none"
        stroke={check}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export function VerifiedIllustrationLight() {
  return (
    <Verified
      paper="#FAFAFD"
      wall="#D9DADD"
      front="#F2F2F4"
      edge="#E5E6E9"
      detail="#9A9FA8"
      badge="#9A9FA8"
      check="#FAFAFD"
    />
  );
}

export function VerifiedIllustrationDark() {
  return (
    <Verified
      paper="#273142"
      wall="#1F2735"
      front="#232C3B"
      edge="#2D3748"
      detail="#737984"
      badge="#47505E"
      check="#FAFAFD"
      shadow
    />
  );
}
