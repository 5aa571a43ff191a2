import { showToast } from '@/core/toast';

/** Says why a tap or a link led nowhere. */
export const showJuniorRefusal = () => showToast('青少年模式下无法使用该功能');
