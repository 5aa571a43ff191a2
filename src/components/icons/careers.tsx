import { icon } from './Icon';
import { nail } from './shapes';

// One blade and what it is known for: every emblem is built round an upright middle.

const around = Array.from({ length: 8 }, (_, i) => {
  const turn = (i * Math.PI) / 4;
  return nail(
    +(12 + 7.6 * Math.sin(turn)).toFixed(2),
    +(12 - 7.6 * Math.cos(turn)).toFixed(2),
    i % 2 ? 1.7 : 2.4,
    0.8,
  );
}).join('');
export const AllCareerIcon = icon({ solid: around + nail(12, 12, 3.4, 0.8) });

/** Great sword between two wings. */
export const QuendirIcon = icon({
  line: 'M9.4,9.2C6.6,8.8 4.2,7 2.6,3.8C2.4,9.6 4.8,14 9.4,15.8M14.6,9.2C17.4,8.8 19.8,7 21.4,3.8C21.6,9.6 19.2,14 14.6,15.8M8.4,18.6H15.6',
  solid: nail(12, 12, 10, 0.2, 0.5),
});
/** Blade held in two arcs. */
export const HolgarthIcon = icon({
  line: 'M8.7,4.3C3.7,7.7 3.7,16.3 8.7,19.7M15.3,4.3C20.3,7.7 20.3,16.3 15.3,19.7M5,12H9.3M14.7,12H19',
  solid: nail(12, 12, 10, 0.22, 0.5),
});
/** Staff with a crescent. */
export const TassivarIcon = icon({
  line: 'M6.2,2.8C3,8.6 5.8,14.6 12,14.6C18.2,14.6 21,8.6 17.8,2.8M12,14.6V22M9,18.6H15',
  solid: nail(12, 7.4, 4.6, 0.62, 0.4),
});
/** Drawn bow. */
export const MirendelIcon = icon({
  line: 'M2.8,10.4C5.2,5.8 8,4 12,4C16,4 18.8,5.8 21.2,10.4M2.8,10.4L12,16.6L21.2,10.4M12,7V20.4M9,18.4L12,21.4L15,18.4',
  solid: 'M12,1.6L14.2,7.4H9.8Z',
});
/** Two scythes back to back. */
export const OstravenIcon = icon({
  line: 'M11,7.4C8.4,3.8 5.6,2.8 2.4,3.4C5.6,5 7.2,7.6 8,11.6M13,7.4C15.6,3.8 18.4,2.8 21.6,3.4C18.4,5 16.8,7.6 16,11.6M8.6,21.4L12,10.6L15.4,21.4',
  solid: nail(12, 5.8, 3.8, 0.5),
});
/** Sun in a moon. */
export const BelmorosIcon = icon({
  line: 'M15.4,3.2A9.2,9.2 0 1 0 20.8,14.8A7.4,7.4 0 1 1 15.4,3.2Z',
  solid: nail(14.6, 10, 4.4, 0.8, 0.5),
});
/** Three claws. */
export const KarvethIcon = icon({
  line: 'M3.2,16.4C6.4,18.8 9.2,20 12,21.4C14.8,20 17.6,18.8 20.8,16.4',
  solid:
    'M12,2C13.4,7.4 13.6,12.2 12,17.6C10.4,12.2 10.6,7.4 12,2ZM4.4,3.6C8,7.4 9.4,11 9.2,16C6.2,12.6 4.6,8.6 4.4,3.6ZM19.6,3.6C16,7.4 14.6,11 14.8,16C17.8,12.6 19.4,8.6 19.6,3.6Z',
});
/** War hammer. */
export const SoluneIcon = icon({
  line: 'M4.2,4.4L7.4,3.2H16.6L19.8,4.4V10.8L16.6,12H7.4L4.2,10.8ZM12,12V21.6M9.4,18.4H14.6',
  solid: nail(12, 7.6, 2.9, 1),
});
