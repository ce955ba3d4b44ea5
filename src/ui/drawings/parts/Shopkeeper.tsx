import { Circle, Ellipse, Path } from '@/platform/svg';
import { COLORS } from '../../theme';
import { PERSON } from './palette';

/** The shopkeeper of the illustrations from the waist up, without arms: x from 53 to 106, y from 44 to 112. */
export function Shopkeeper({ mood }: { mood: 'happy' | 'startled' }) {
  return (
    <>
      <Path d="M53 112c0-15 9-25 26.5-25S106 97 106 112H53Z" fill={COLORS.YELLOW} />
      <Path d="M70 95l-3.5-6M89 95l3.5-6" stroke={COLORS.BLUE} strokeWidth={2.5} />
      <Path d="M66 112V97c0-2 1.5-3.5 3.5-3.5h20c2 0 3.5 1.5 3.5 3.5v15H66Z" fill={COLORS.BLUE} />
      <Path d="M73 76h13v11c0 3.5-3 6.5-6.5 6.5S73 90.5 73 87V76Z" fill={PERSON.SHADE} />
      <Circle cx={65.5} cy={67} r={3.5} fill={PERSON.SHADE} />
      <Circle cx={93.5} cy={67} r={3.5} fill={PERSON.SHADE} />
      <Path
        d="M66 62c0-9 5-14 13.5-14S93 53 93 62v7c0 8.5-6 14.5-13.5 14.5S66 77.5 66 69v-7Z"
        fill={PERSON.SKIN}
      />
      <Path
        d="M65 64c-2-12 4-20 15-20 10 0 16 7 14 20-2-1.5-3-4-3.5-7.5-7 1-14 0-18.5-3-2 3.5-3.5 8-7 10.5Z"
        fill={PERSON.HAIR}
      />
      <Path d="M74 66.5h.01M85 66.5h.01" stroke={PERSON.HAIR} strokeWidth={3.5} strokeLinecap="round" />
      {mood === 'happy' ? (
        <Path d="M73.5 74c1 3 3.5 4.5 6 4.5s5-1.5 6-4.5h-12Z" fill={COLORS.WHITE} />
      ) : (
        <>
          <Ellipse cx={79.5} cy={78} rx={2.6} ry={3.2} fill={COLORS.BLACK} />
          <Path
            d="M71 60.5l5-1.5M88 60.5l-5-1.5"
            stroke={PERSON.HAIR}
            strokeWidth={1.7}
            strokeLinecap="round"
          />
        </>
      )}
      <Path
        d="M72.5 73.5c2.5-2.5 5-2.5 7-.8 2-1.7 4.5-1.7 7 .8"
        stroke={PERSON.HAIR}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
    </>
  );
}
