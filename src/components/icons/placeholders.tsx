import { G, Path } from 'react-native-svg';

import { picture } from './Icon';
import { nail } from './shapes';

/** An open, empty chest. */
export const EmptyIcon = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.5}>
      <Path d="M13,36C13,21 19,14 28,14H44C53,14 59,21 59,36" fill={color} fillOpacity={0.16} />
      <Path d="M19,36C19,25 23,20 29,20H43C49,20 53,25 53,36" />
      <Path
        d="M11,36H61V57A3.5,3.5 0 0 0 57.5,60.5H14.5A3.5,3.5 0 0 0 11,57Z"
        fill={color}
        fillOpacity={0.08}
      />
      <Path d="M11,42H30M42,42H61M21,36V60.5M51,36V60.5M30,36V46L36,51L42,46V36" />
      <Path d="M29,20V27" strokeWidth={0.9} />
    </G>
    <Path
      fill={color}
      d={
        nail(29, 29.5, 2.6, 0.7) +
        nail(36, 42.5, 3.6, 0.7) +
        nail(30, 9, 2.4, 0.7) +
        nail(40, 5.5, 3.4, 0.7) +
        nail(47, 10, 1.8, 0.7)
      }
    />
  </G>
));

/** A broken sword. */
export const PageErrorIcon = picture((color) => (
  <G>
    <G transform="translate(33 39) rotate(42)" stroke={color} strokeWidth={1.5}>
      <Path d="M-4.5,10V-9L-1.5,-5L.5,-11L2.5,-6L4.5,-10V10Z" fill={color} fillOpacity={0.12} />
      <Path d="M0,-2V10M-13,8C-9,11 -5,11.5 0,10C5,11.5 9,11 13,8C12,14 7,16 0,16C-7,16 -12,14 -13,8Z" />
      <Path d="M-2,16V27H2V16" />
    </G>
    <G transform="translate(46.5 21) rotate(62)" stroke={color} strokeWidth={1.5}>
      <Path d="M-4.5,8V-8L0,-17L4.5,-8V6L2,10L0,5L-2,10Z" fill={color} fillOpacity={0.12} />
      <Path d="M0,-9V3" />
    </G>
    <Path
      fill={color}
      d={
        nail(13.2, 61, 3.2, 1, 0.4) +
        nail(33.5, 16, 2.6, 0.7) +
        nail(53, 40, 2.2, 0.7) +
        nail(26, 22, 1.7, 0.7)
      }
    />
    <Path d="M6,66H66" stroke={color} strokeWidth={1} strokeOpacity={0.5} />
  </G>
));

/** A banner behind a lock: what a guest cannot see yet. */
export const ShowAchievementIcon = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.5}>
      <Path
        d="M10,10H62M16,10V46C24,48 32,53 36,62C40,53 48,48 56,46V10"
        fill={color}
        fillOpacity={0.1}
      />
      <Path d="M36,4.5V10M26.5,27.5H45.5A2,2 0 0 0 47.5,29.5V42A2,2 0 0 0 45.5,44H26.5A2,2 0 0 0 24.5,42V29.5A2,2 0 0 0 26.5,27.5Z" />
      <Path d="M29.5,27.5V23.5A6.5,6.5 0 0 1 42.5,23.5V27.5" />
    </G>
    <Path fill={color} d={nail(36, 35.8, 4.2, 0.7) + nail(8, 10, 3, 0.8) + nail(64, 10, 3, 0.8)} />
    <Path d="M18,67H54" stroke={color} strokeWidth={1} strokeOpacity={0.5} />
  </G>
));

/** An hourglass on the winners' steps. */
export const ResultComing = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.5}>
      <Path d="M24,5H48M24,33H48M27,5C27,13 30,16 34.5,19C30,22 27,25 27,33M45,5C45,13 42,16 37.5,19C42,22 45,25 45,33" />
      <Path
        d="M30,33C31,29 33,26.5 36,25C39,26.5 41,29 42,33Z"
        fill={color}
        fillOpacity={0.3}
        strokeWidth={0.9}
      />
      <Path d="M7,62V51H25V41H47V46H65V62" fill={color} fillOpacity={0.1} />
      <Path d="M25,51V62M47,46V62" />
    </G>
    <Path
      fill={color}
      d={
        nail(36, 51, 5, 0.7) + nail(16, 56.5, 3, 0.7) + nail(56, 54, 3, 0.7) + nail(36, 12, 2, 0.7)
      }
    />
    <Path d="M3,66H69" stroke={color} strokeWidth={1} strokeOpacity={0.5} />
  </G>
));

/** A bust with a plus: no role bound yet. */
export const RoleAddIcon = picture((color) => (
  <G>
    <G stroke={color} strokeWidth={1.5}>
      <Path
        d="M33,8C43,11.5 47.5,19 47,27C46.5,34 41,39 33,42.5C25,39 19.5,34 19,27C18.5,19 23,11.5 33,8Z"
        fill={color}
        fillOpacity={0.12}
      />
      <Path d="M24,37.5C13,41 7.5,49 6.5,62H42" />
      <Path d="M55,42V62M45,52H65" strokeWidth={2.4} />
      <Path d="M23,25.5C29,24.5 31.5,26 33,29C34.5,26 37,24.5 43,25.5M33,29V37" />
    </G>
    <Path fill={color} d={nail(33, 17, 4, 0.7)} />
  </G>
));
