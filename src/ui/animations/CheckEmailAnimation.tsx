import { Circle, G, Path, Rect } from 'react-native-svg';
import { Envelope } from './Envelope';
import { frames, popIn } from './frames';
import { Line } from './pieces';
import { Part, Stage } from './Stage';
import { useTones } from './useTones';

const newMail = frames(popIn(66));

/** A letter about a password arrives. */
export function CheckEmailAnimation({ size }: { size?: number }) {
  const tones = useTones();
  return (
    <Stage size={size} seconds={4}>
      <Envelope>
        <Circle cx={156} cy={112} r={18} fill={tones.accentSoft} />
        <Path
          d="M150 108v-3a6 6 0 0 1 12 0v3h1a2.5 2.5 0 0 1 2.5 2.5v8a2.5 2.5 0 0 1-2.5 2.5h-14a2.5 2.5 0 0 1-2.5-2.5v-8a2.5 2.5 0 0 1 2.5-2.5zM152.5 108h7v-3a3.5 3.5 0 0 0-7 0z"
          fill={tones.accent}
        />
        <Line x={122} y={138} width={68} color={tones.ink} />
        <Rect x={112} y={153} width={88} height={22} rx={8} fill={tones.field} />
        <G fill={tones.accent}>
          {[130, 143, 156, 169, 182].map((x) => (
            <Circle key={x} cx={x} cy={164} r={3} />
          ))}
        </G>
      </Envelope>
      <Part x={222} y={118} width={40} height={40} motion={newMail}>
        <Circle cx={242} cy={138} r={16} fill={tones.warm} />
        <Path
          d="M238 133.5L243 130V146"
          fill="none"
          stroke="#42445A"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Part>
    </Stage>
  );
}
