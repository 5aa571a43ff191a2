/*
 * Draws the icons for figures, monsters and fish, and two larger pictures. The small ones are path
 * strings given to icon; the pictures are functions that get the colour and return their own
 * elements, so they can vary stroke width and opacity within one drawing. Monsters and fish are
 * put together from shared outlines, to which each variant adds its own strokes.
 */
import { Circle, G, Path } from 'react-native-svg';

import { icon, picture } from './Icon';
import { nail } from './shapes';

/**
 * The bars start at 20, just above the base line at 20.2, and y grows downwards: the middle one,
 * up to 4, is the tallest with 16 units.
 */
export const BarIcon = icon({ line: 'M3,20.2H21M6.2,20V12.4M12,20V4M17.8,20V8.6' });
export const BattleRateIcon = icon({
  line: 'M4,3.6L16.8,17M20,3.6L7.2,17M4.6,14.2L9.8,19.4M19.4,14.2L14.2,19.4M7,16.9L3.6,20.4M17,16.9L20.4,20.4',
});
export const CombatRatingIcon = icon({
  line: 'M4,10.6L12,5.4L20,10.6M4,15.4L12,10.2L20,15.4M4,20.2L12,15L20,20.2',
  solid: nail(12, 2.9, 1.9, 0.9),
});
/**
 * Eight spikes, with the outer points and the notches between them taken in turn around 12,12,
 * where the nail sits.
 */
export const DamageIcon = icon({
  line: 'M12,2.4L14,7.6L18.8,5.2L16.4,10L21.6,12L16.4,14L18.8,18.8L14,16.4L12,21.6L10,16.4L5.2,18.8L7.6,14L2.4,12L7.6,10L5.2,5.2L10,7.6Z',
  solid: nail(12, 12, 2.6, 0.9),
});
export const LifeValueIcon = icon({
  line: 'M12,7.4C10.8,4.6 8.8,3.6 6.8,3.8C4.4,4 2.8,6 2.8,8.8C2.8,13.4 6.4,17 12,20.8C17.6,17 21.2,13.4 21.2,8.8C21.2,6 19.6,4 17.2,3.8C15.2,3.6 13.2,4.6 12,7.4Z',
  solid: nail(12, 12.6, 3, 0.8),
});
/**
 * Four nails sit at 4 and 20 on both axes, 8 from the centre and so outside the circle of radius
 * 6.2; a fifth fills the middle.
 */
export const HolyIcon = icon({
  line: 'M12,5.8A6.2,6.2 0 1 0 12.01,5.8Z',
  solid:
    nail(12, 12, 3.6, 0.8) +
    nail(12, 4, 2.4, 0.9) +
    nail(12, 20, 2.4, 0.9) +
    nail(4, 12, 2.4, 0.9) +
    nail(20, 12, 2.4, 0.9),
});
/**
 * The fold at x 15 is interrupted between 8 and 15.4 to make room for the nail, which reaches from
 * 8.7 to 14.7.
 */
export const MapIcon = icon({
  line: 'M3,5.4L9,3.2L15,5.4L21,3.2V18.6L15,20.8L9,18.6L3,20.8ZM9,3.2V18.6M15,5.4V8M15,15.4V20.8',
  solid: nail(15, 11.7, 3, 0.8),
});
export const TowerIcon = icon({
  line: 'M5.4,3V8.4L7.6,10.6V21H16.4V10.6L18.6,8.4V3H15.4V5.6H13.6V3H10.4V5.6H8.6V3ZM10.2,21V17.4C10.2,16 10.9,15 12,14.2C13.1,15 13.8,16 13.8,17.4V21',
});

/**
 * The head shared by MonsterIcon, MonsterAIcon and MonsterBIcon. It ends in Z, so whatever is
 * appended has to begin with M. Horns and crown are placed to meet its upper edge, so moving the
 * head means moving them too.
 */
const beast =
  'M12,8.6C15.2,8.6 17.4,10.4 17.4,13.4C17.4,15.4 16.4,16.6 15,17.4L14.4,21H9.6L9,17.4C7.6,16.6 6.6,15.4 6.6,13.4C6.6,10.4 8.8,8.6 12,8.6Z';
const horns =
  'M8.4,9.6C5,9.2 3.2,6.8 3.4,3C5,5.2 7,6 9.8,6.2M15.6,9.6C19,9.2 20.8,6.8 20.6,3C19,5.2 17,6 14.2,6.2';
/**
 * With k at 1 the eyes are as wide as they are high. They lie 2.3 to either side of the middle
 * line x 12.
 */
const eyes = nail(9.7, 13.4, 1.5, 1) + nail(14.3, 13.4, 1.5, 1);

export const MonsterIcon = icon({ line: beast + horns, solid: eyes });
/** The three grades: ruler with crown, elite with horns, common without either. */
export const MonsterAIcon = icon({
  line: `${beast}M5.2,8.6L4.4,2.8L8.8,5.4L12,1.8L15.2,5.4L19.6,2.8L18.8,8.6`,
  solid: eyes,
});
export const MonsterBIcon = icon({
  line: `${beast}M8.4,9.4C6.2,8 5.6,5.6 6.4,2.6M15.6,9.4C17.8,8 18.4,5.6 17.6,2.6`,
  solid: eyes,
});
/**
 * Has its own, broader head, so the shared eyes would sit too close together; these lie 3.4 from
 * the middle. A change to beast doesn't reach this icon.
 */
export const MonsterCIcon = icon({
  line: 'M12,3.4C17.4,3.4 20.4,6.6 20.4,11.2C20.4,14 19,15.8 17,16.8L16.2,21H7.8L7,16.8C5,15.8 3.6,14 3.6,11.2C3.6,6.6 6.6,3.4 12,3.4ZM10.4,21V18.6M13.6,21V18.6',
  solid: nail(8.6, 11.6, 2.3, 1) + nail(15.4, 11.6, 2.3, 1),
});

/**
 * Body and tail in one closed outline, with the head on the left. Both fish put their eye at
 * 7.6,11.4, which has to stay inside it.
 */
const fish =
  'M2.8,12C5.8,7.6 9.4,6 13,6.6C15.2,7 16.8,8.6 18,10.4L21.4,7.4V16.6L18,13.6C16.8,15.4 15.2,17 13,17.4C9.4,18 5.8,16.4 2.8,12Z';
export const FishIcon = icon({
  line: `${fish}M11.4,9C12.6,11 12.6,13 11.4,15`,
  solid: nail(7.6, 11.4, 1.2, 1),
});
/**
 * Adds a fin on the back, and a nail on the body in place of the curved gill line.
 */
export const FishAIcon = icon({
  line: `${fish}M9.6,6.4L13.4,2.6L15,7.2`,
  solid: nail(7.6, 11.4, 1.2, 1) + nail(12.9, 12, 2.5, 0.8),
});

/** Two laurel arcs that leave the middle free for a number. */
export const BorderIcon = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.3} fill="none">
      <Path d="M28,7.5C13,10 5.5,21 5.5,36C5.5,51 13,62 28,64.5M44,7.5C59,10 66.5,21 66.5,36C66.5,51 59,62 44,64.5" />
      <Path
        d="M27,12.5C16,15.5 10.5,24 10.5,36C10.5,48 16,56.5 27,59.5M45,12.5C56,15.5 61.5,24 61.5,36C61.5,48 56,56.5 45,59.5"
        opacity={0.45}
      />
    </G>
    <Path
      fill={color}
      d={
        nail(36, 7, 5, 0.8) + nail(36, 65, 5, 0.8) + nail(4.5, 36, 4, 0.7) + nail(67.5, 36, 4, 0.7)
      }
    />
  </G>
));

/** An empty stand for trophies. */
export const EmptyAchievementIcon = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.2} fill="none">
      <Path
        d="M14,10H58M19,10V46C26,47.5 33,52 36,60C39,52 46,47.5 53,46V10"
        fill={color}
        fillOpacity={0.1}
      />
      <Path
        d="M36,4V10M24,15V42C29,43.5 33.5,46.5 36,51C38.5,46.5 43,43.5 48,42V15Z"
        strokeDasharray="3 2.4"
        opacity={0.6}
      />
      <Path d="M12,66H60" opacity={0.5} />
    </G>
    <Circle cx={36} cy={28} r={8} stroke={color} strokeWidth={1.2} fill="none" />
    <Path
      fill={color}
      d={nail(36, 28, 4.4, 0.8) + nail(12, 10, 2.6, 0.8) + nail(60, 10, 2.6, 0.8)}
    />
  </G>
));
