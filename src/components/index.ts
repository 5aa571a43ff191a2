// The kit as screens take it. Files of the kit itself import one another by name, never this index.
export * from './icons';
export { Text } from './Text';
export { Divider } from './Divider';
export { Empty } from './Empty';
export { AuthorInfo } from './AuthorInfo';
export {
  SegmentedControl,
  SegmentedControlWithBg,
  SegmentedControlWithLine,
} from './SegmentedControl';
export { HeaderLeft } from './HeaderLeft';
export { Tag } from './Tag';
export { Loading, LoadingWithe } from './Loading';
export { HeaderBar, defaultImageBg } from './HeaderBar';
export { Avatar } from './Avatar';
export { MoreLessTruncated } from './MoreLessTruncated';
export { DrawerTrigger } from './DrawerTrigger';
export { RetryButton } from './RetryButton';
export { Status } from './Status';
export { DActionsheet } from './DActionsheet';
export { DButton, DButtonGroup } from './DButton';
export { StarGameBtn } from './StarGameBtn';
export { DRadio } from './DRadio';
export { DHeading } from './DHeading';
export { ConfirmModal } from './ConfirmModal';
export { DModal } from './DModal';
export { ConfirmActionSheet } from './ConfirmActionSheet';
export { HeaderSearch } from './HeaderSearch';
export { SearchInput } from './SearchInput';
export { Lv } from './Lv';
export { ShareItem, ShareModal } from './ShareModal';
export { ListFooterComponent } from './ListFooterComponent';
export { NotLogin } from './NotLogin';
export { CareerIcon } from './CareerIcon';
export { OperateIcon } from './OperateIcon';
export { TopicTag } from './TopicTag';
export { SectionTab } from './SectionTab';
export { ShareImageFooter } from './ShareImageFooter';
export { SelectActionsheet } from './SelectActionsheet';
export { DCheckbox } from './DCheckbox';
export { DTitleWithRectLine } from './DTitleWithRectLine';
export { TabBarLine } from './TabBarLine';
export { ErrorBoundary } from './ErrorBoundary';
export { RoleErrorBoundary } from './RoleErrorBoundary';
export { UserAvatarsWrapper } from './UserAvatarsWrapper';
export { DFastImage } from './DFastImage';
export { ImagePreviewCarousel } from './ImagePreviewCarousel';
export { PatternBackground } from './PatternBackground';
export { PatternBox } from './PatternBox';
export { Mailbox } from './Mailbox';
export { DTabSelect } from './DTabSelect';
export { JuniorProtectHeaderBar } from './JuniorProtectHeaderBar';
export { ThemeBgHeader } from './ThemeBgHeader';
