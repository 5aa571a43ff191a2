import { lazy, type ComponentType } from 'react';

function page<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  return lazy<ComponentType>(async () => ({ default: (await load())[name] }));
}

/** One page a component, under the component's name. */
export const GALLERY_PAGES: Record<string, ComponentType> = {
  Accordion: page(() => import('./pages/AccordionPage'), 'AccordionPage'),
  AuthorInfo: page(() => import('./pages/AuthorInfoPage'), 'AuthorInfoPage'),
  Avatar: page(() => import('./pages/AvatarPage'), 'AvatarPage'),
  BuildCard: page(() => import('./pages/BuildCardPage'), 'BuildCardPage'),
  Carousel: page(() => import('./pages/CarouselPage'), 'CarouselPage'),
  ConfirmActionSheet: page(
    () => import('./pages/ConfirmActionSheetPage'),
    'ConfirmActionSheetPage',
  ),
  ConfirmModal: page(() => import('./pages/ConfirmModalPage'), 'ConfirmModalPage'),
  Controls: page(() => import('./pages/ControlsPage'), 'ControlsPage'),
  DActionsheet: page(() => import('./pages/DActionsheetPage'), 'DActionsheetPage'),
  DButton: page(() => import('./pages/DButtonPage'), 'DButtonPage'),
  DFastImage: page(() => import('./pages/DFastImagePage'), 'DFastImagePage'),
  Divider: page(() => import('./pages/DividerPage'), 'DividerPage'),
  Empty: page(() => import('./pages/EmptyPage'), 'EmptyPage'),
  EquipmentCards: page(() => import('./pages/EquipmentCardsPage'), 'EquipmentCardsPage'),
  EquipmentTiles: page(() => import('./pages/EquipmentTilesPage'), 'EquipmentTilesPage'),
  ErrorBoundary: page(() => import('./pages/ErrorBoundaryPage'), 'ErrorBoundaryPage'),
  Figures: page(() => import('./pages/FiguresPage'), 'FiguresPage'),
  FormPieces: page(() => import('./pages/FormPiecesPage'), 'FormPiecesPage'),
  Headers: page(() => import('./pages/HeadersPage'), 'HeadersPage'),
  Icons: page(() => import('./pages/IconsPage'), 'IconsPage'),
  ImagePicker: page(() => import('./pages/ImagePickerPage'), 'ImagePickerPage'),
  ImagePreview: page(() => import('./pages/ImagePreviewPage'), 'ImagePreviewPage'),
  List: page(() => import('./pages/ListPage'), 'ListPage'),
  NotLogin: page(() => import('./pages/NotLoginPage'), 'NotLoginPage'),
  Overlays: page(() => import('./pages/OverlaysPage'), 'OverlaysPage'),
  PatternBox: page(() => import('./pages/PatternBoxPage'), 'PatternBoxPage'),
  PinnedTabs: page(() => import('./pages/PinnedTabsPage'), 'PinnedTabsPage'),
  RoleCards: page(() => import('./pages/RoleCardsPage'), 'RoleCardsPage'),
  RoleErrorBoundary: page(() => import('./pages/RoleErrorBoundaryPage'), 'RoleErrorBoundaryPage'),
  SelectActionsheet: page(() => import('./pages/SelectActionsheetPage'), 'SelectActionsheetPage'),
  Share: page(() => import('./pages/SharePage'), 'SharePage'),
  Status: page(() => import('./pages/StatusPage'), 'StatusPage'),
  TabRows: page(() => import('./pages/TabRowsPage'), 'TabRowsPage'),
  Tabs: page(() => import('./pages/TabsPage'), 'TabsPage'),
  Text: page(() => import('./pages/TextPage'), 'TextPage'),
  TextWidgets: page(() => import('./pages/TextWidgetsPage'), 'TextWidgetsPage'),
  VideoPlayer: page(() => import('./pages/VideoPlayerPage'), 'VideoPlayerPage'),
};
