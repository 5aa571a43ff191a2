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
  ConfirmActionSheet: page(
    () => import('./pages/ConfirmActionSheetPage'),
    'ConfirmActionSheetPage',
  ),
  Avatar: page(() => import('./pages/AvatarPage'), 'AvatarPage'),
  ConfirmModal: page(() => import('./pages/ConfirmModalPage'), 'ConfirmModalPage'),
  Controls: page(() => import('./pages/ControlsPage'), 'ControlsPage'),
  DActionsheet: page(() => import('./pages/DActionsheetPage'), 'DActionsheetPage'),
  DButton: page(() => import('./pages/DButtonPage'), 'DButtonPage'),
  DFastImage: page(() => import('./pages/DFastImagePage'), 'DFastImagePage'),
  Divider: page(() => import('./pages/DividerPage'), 'DividerPage'),
  Empty: page(() => import('./pages/EmptyPage'), 'EmptyPage'),
  ErrorBoundary: page(() => import('./pages/ErrorBoundaryPage'), 'ErrorBoundaryPage'),
  VideoPlayer: page(() => import('./pages/VideoPlayerPage'), 'VideoPlayerPage'),
  Share: page(() => import('./pages/SharePage'), 'SharePage'),
  Carousel: page(() => import('./pages/CarouselPage'), 'CarouselPage'),
  ImagePicker: page(() => import('./pages/ImagePickerPage'), 'ImagePickerPage'),
  NotLogin: page(() => import('./pages/NotLoginPage'), 'NotLoginPage'),
  PatternBox: page(() => import('./pages/PatternBoxPage'), 'PatternBoxPage'),
  RoleCards: page(() => import('./pages/RoleCardsPage'), 'RoleCardsPage'),
  RoleErrorBoundary: page(() => import('./pages/RoleErrorBoundaryPage'), 'RoleErrorBoundaryPage'),
  SelectActionsheet: page(() => import('./pages/SelectActionsheetPage'), 'SelectActionsheetPage'),
  Status: page(() => import('./pages/StatusPage'), 'StatusPage'),
  AuthorInfo: page(() => import('./pages/AuthorInfoPage'), 'AuthorInfoPage'),
  Headers: page(() => import('./pages/HeadersPage'), 'HeadersPage'),
  List: page(() => import('./pages/ListPage'), 'ListPage'),
  TabRows: page(() => import('./pages/TabRowsPage'), 'TabRowsPage'),
  Tabs: page(() => import('./pages/TabsPage'), 'TabsPage'),
  TextWidgets: page(() => import('./pages/TextWidgetsPage'), 'TextWidgetsPage'),
};
