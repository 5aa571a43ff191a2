/*
 * Makes icon components by handing path strings to icon, contours under line and filled accents
 * from nail under solid; four take a finished drawing from ./drawings instead. Pieces are joined
 * end to end without a separator, which works because each one opens with its own M and so starts
 * a new subpath.
 */
import { add, note, pen, picture } from './drawings';
import { icon } from './Icon';
import { nail } from './shapes';

/**
 * A circle of radius 8.8 around 12,12. The arc ends 0.01 beside its start because SVG leaves out
 * an arc whose two ends are equal; Z closes the gap.
 */
const ring = 'M12,3.2A8.8,8.8 0 1 0 12.01,3.2Z';
/**
 * The sweep flag 0 bends the corner arcs inwards, so the square has scooped corners, not rounded
 * ones.
 */
const plate =
  'M5.2,3.4H18.8A1.8,1.8 0 0 0 20.6,5.2V18.8A1.8,1.8 0 0 0 18.8,20.6H5.2A1.8,1.8 0 0 0 3.4,18.8V5.2A1.8,1.8 0 0 0 5.2,3.4Z';

export const MenuIcon = icon({ line: 'M3,6H21M3,12H14.5M3,18H21', solid: nail(19, 12, 2.9) });
export const Menu2Icon = icon({ line: 'M4,7H20M4,12H20M4,17H20' });
export const MoreDotIcon = icon({
  solid: nail(5, 12, 2.6, 0.9, 0.35) + nail(12, 12, 2.6, 0.9, 0.35) + nail(19, 12, 2.6, 0.9, 0.35),
});
export const CloseIcon = icon({ line: 'M4.5,4.5L19.5,19.5M19.5,4.5L4.5,19.5' });
export const CloseWithCircleIcon = icon({ line: `${ring}M8.5,8.5L15.5,15.5M15.5,8.5L8.5,15.5` });
export const CheckIcon = icon({ line: 'M3,12.6L9.3,18.8L21,5.4' });
export const AddIcon = icon(add);
export const AddWithCircleIcon = icon({ line: `${ring}M7.5,12H16.5M12,7.5V16.5` });
export const RemoveIcon = icon({ line: `${ring}M7.5,12H16.5` });
export const DragIcon = icon({
  line: 'M4,9.8H20M4,14.2H20',
  solid: nail(12, 5, 2.4) + nail(12, 19, 2.4),
});
export const BanIcon = icon({ line: `${ring}M5.8,18.2L18.2,5.8` });
export const InfoIcon = icon({ line: `${ring}M12,11V17`, solid: nail(12, 7.8, 1.9, 0.9) });
export const DeleteIcon = icon({
  line: 'M3.2,6.6H20.8M8.8,6.6V3.4H15.2V6.6M5.4,6.6L6.4,20.6H17.6L18.6,6.6M9.9,10.6V16.6M14.1,10.6V16.6',
});
export const LockIcon = icon({
  line: 'M6.3,10.3H17.7A1.8,1.8 0 0 0 19.5,12.1V18.9A1.8,1.8 0 0 0 17.7,20.7H6.3A1.8,1.8 0 0 0 4.5,18.9V12.1A1.8,1.8 0 0 0 6.3,10.3ZM7.8,10.3V7.5A4.2,4.2 0 0 1 16.2,7.5V10.3',
  solid: nail(12, 15.5, 2.9),
});
export const ClockIcon = icon({ line: `${ring}M12,7V12.3L15.7,14.7` });
/**
 * The handle starts at 15.3,15.3, about 7.07 from the lens centre 10.3,10.3, and so touches the
 * rim of radius 7.
 */
export const SearchIcon = icon({
  line: 'M10.3,3.3A7,7 0 1 0 10.31,3.3ZM15.3,15.3L21,21M6.9,10.3A3.4,3.4 0 0 1 10.3,6.9',
});
export const Search2Icon = icon({
  line: 'M10.3,3.3A7,7 0 1 0 10.31,3.3ZM15.3,15.3L21,21',
  solid: nail(10.3, 10.3, 3.2, 0.8),
});
export const PenIcon = icon(pen);
export const PicIcon = icon(picture);
export const NoteIcon = icon(note);
export const TopicIcon = icon({
  line: 'M9.6,3.4L7.4,20.6M16.6,3.4L14.4,20.6M4,8.8H20.6M3.4,15.2H20',
});
export const TopicWithBorderIcon = icon({
  line: `${plate}M10.7,6.8L9.5,17.2M14.5,6.8L13.3,17.2M7.2,10.2H17M7,13.8H16.8`,
});
