import { useFooterNavHeight } from '@/hooks/useFooterNavHeight';

/** Bottom margin of a sheet's mask that must stop at the tab bar. */
export const useModalMaskMargin = () => useFooterNavHeight();
