import type { ComponentType } from 'react';

import type { RouteName, TabName } from '@/core/routes';
import { createLoader, type Loadable } from '@/navigation/loadable';
import { ScreenFailed, ScreenLoading } from '@/navigation/ScreenPlaceholder';
import { SplashScreen } from '@/screens/splash/SplashScreen';

const screen = createLoader({ Loading: ScreenLoading, Failed: ScreenFailed });

export const ROOT_SCREENS = {
  // Nearly every start begins with it.
  splashScreen: SplashScreen,
  articleDetailScreen: screen(
    () => import('@/screens/article/ArticleDetailScreen/ArticleDetailScreen'),
    'ArticleDetailScreen',
  ),
  webviewScreen: screen(() => import('@/screens/webview/WebViewScreen'), 'WebViewScreen'),
  drawerScreen: screen(() => import('@/navigation/DrawerScreen'), 'DrawerScreen'),
  settingScreen: screen(
    () => import('@/screens/settings/SettingScreen/SettingScreen'),
    'SettingScreen',
  ),
  articleCommentDetailScreen: screen(
    () => import('@/screens/article/ArticleCommentDetailScreen'),
    'ArticleCommentDetailScreen',
  ),
  ruleScreen: screen(() => import('@/screens/settings/RuleScreen'), 'RuleScreen'),
  collectionListScreen: screen(
    () => import('@/screens/score/CollectionListScreen/CollectionListScreen'),
    'CollectionListScreen',
  ),
  skillDetailScreen: screen(() => import('@/screens/score/SkillDetailScreen'), 'SkillDetailScreen'),
  personCenterScreen: screen(
    () => import('@/screens/personCenter/PersonCenterScreen/PersonCenterScreen'),
    'PersonCenterScreen',
  ),
  personFansScreen: screen(
    () => import('@/screens/personCenter/PersonFansScreen'),
    'PersonFansScreen',
  ),
  personInfoEditScreen: screen(
    () => import('@/screens/personCenter/profile/PersonInfoEditScreen'),
    'PersonInfoEditScreen',
  ),
  personNickEditScreen: screen(
    () => import('@/screens/personCenter/profile/PersonNickEditScreen'),
    'PersonNickEditScreen',
  ),
  personSignatureEditScreen: screen(
    () => import('@/screens/personCenter/profile/PersonSignatureEditScreen'),
    'PersonSignatureEditScreen',
  ),
  personGenderEditScreen: screen(
    () => import('@/screens/personCenter/profile/PersonGenderEditScreen'),
    'PersonGenderEditScreen',
  ),
  otherUserScoreScreen: screen(
    () => import('@/screens/score/OtherUserScoreScreen'),
    'OtherUserScoreScreen',
  ),
  newsSearchScreen: screen(
    () => import('@/screens/community/search/NewsSearchScreen'),
    'NewsSearchScreen',
  ),
  newsDetailScreen: screen(
    () => import('@/screens/community/NewsDetailScreen/NewsDetailScreen'),
    'NewsDetailScreen',
  ),
  hotTopicScreen: screen(
    () => import('@/screens/community/HotTopicScreen/HotTopicScreen'),
    'HotTopicScreen',
  ),
  addTopicScreen: screen(
    () => import('@/screens/community/AddTopicScreen/AddTopicScreen'),
    'AddTopicScreen',
  ),
  addNewsScreen: screen(
    () => import('@/screens/community/AddNewsScreen/AddNewsScreen'),
    'AddNewsScreen',
  ),
  showPicsScreen: screen(
    () => import('@/screens/community/ShowPicsScreen/ShowPicsScreen'),
    'ShowPicsScreen',
  ),
  topicScreen: screen(() => import('@/screens/community/TopicScreen/TopicScreen'), 'TopicScreen'),
  myPublishScreen: screen(
    () => import('@/screens/personCenter/MyPublishScreen'),
    'MyPublishScreen',
  ),
  newsCommentsScreen: screen(
    () => import('@/screens/community/NewsCommentsScreen'),
    'NewsCommentsScreen',
  ),
  bdCommentsScreen: screen(() => import('@/screens/bd/BDCommentsScreen'), 'BDCommentsScreen'),
  globalSearchScreen: screen(
    () => import('@/screens/community/search/GlobalSearchScreen'),
    'GlobalSearchScreen',
  ),
  bdDetailScreen: screen(
    () => import('@/screens/bd/BDDetailScreen/BDDetailScreen'),
    'BDDetailScreen',
  ),
  mijiDetailScreen: screen(
    () => import('@/screens/bd/MijiDetailScreen/MijiDetailScreen'),
    'MijiDetailScreen',
  ),
  bdSerListScreen: screen(() => import('@/screens/bd/BDSerListScreen'), 'BDSerListScreen'),
  createBDScreen: screen(
    () => import('@/screens/bd/CreateBDScreen/CreateBDScreen'),
    'CreateBDScreen',
  ),
  bdSearchScreen: screen(
    () => import('@/screens/community/search/BDSearchScreen'),
    'BDSearchScreen',
  ),
  bdPreviewScreen: screen(() => import('@/screens/bd/BDPreviewScreen'), 'BDPreviewScreen'),
  bdTopScreen: screen(() => import('@/screens/bd/BDTopScreen'), 'BDTopScreen'),
  weekReportScreen: screen(
    () => import('@/screens/score/WeekReportScreen/WeekReportScreen'),
    'WeekReportScreen',
  ),
  exploreProcessScreen: screen(
    () => import('@/screens/score/ExploreProcessScreen/ExploreProcessScreen'),
    'ExploreProcessScreen',
  ),
  scoreRankScreen: screen(
    () => import('@/screens/score/ScoreRankScreen/ScoreRankScreen'),
    'ScoreRankScreen',
  ),
  myAvatarScreen: screen(
    () => import('@/screens/role/MyAvatarScreen/MyAvatarScreen'),
    'MyAvatarScreen',
  ),
  bindAvatarEntryScreen: screen(
    () => import('@/screens/role/BindAvatarEntryScreen'),
    'BindAvatarEntryScreen',
  ),
  bindAvatarScreen: screen(
    () => import('@/screens/role/BindAvatarScreen/BindAvatarScreen'),
    'BindAvatarScreen',
  ),
  selectServer: screen(
    () => import('@/screens/role/ServerSelectScreen/ServerSelectScreen'),
    'ServerSelectScreen',
  ),
  feedbackScreen: screen(
    () => import('@/screens/settings/feedback/FeedbackScreen'),
    'FeedbackScreen',
  ),
  imagePreviewScreen: screen(
    () => import('@/screens/media/ImagePreviewScreen'),
    'ImagePreviewScreen',
  ),
  deleteAccountScreen: screen(
    () => import('@/screens/settings/DeleteAccountScreen/DeleteAccountScreen'),
    'DeleteAccountScreen',
  ),
  deleteAccountDescScreen: screen(
    () => import('@/screens/settings/DeleteAccountScreen/DeleteAccountDescScreen'),
    'DeleteAccountDescScreen',
  ),
  bdSmartRecommendScreen: screen(
    () => import('@/screens/bd/BDSmartRecommendScreen'),
    'BDSmartRecommendScreen',
  ),
  myDressScreen: screen(
    () => import('@/screens/personCenter/MyDressScreen/MyDressScreen'),
    'MyDressScreen',
  ),
  inviteActScreen: screen(
    () => import('@/screens/tool/InviteActScreen/InviteActScreen'),
    'InviteActScreen',
  ),
  inviteListScreen: screen(() => import('@/screens/tool/InviteListScreen'), 'InviteListScreen'),
  checkInActScreen: screen(
    () => import('@/screens/tool/CheckInActScreen/CheckInActScreen'),
    'CheckInActScreen',
  ),
  bdActScreen: screen(() => import('@/screens/campaign/BDActScreen/BDActScreen'), 'BDActScreen'),
  bdActCreateScreen: screen(
    () => import('@/screens/campaign/BDActCreateScreen/BDActCreateScreen'),
    'BDActCreateScreen',
  ),
  notifyHomeScreen: screen(() => import('@/screens/notify/NotifyHomeScreen'), 'NotifyHomeScreen'),
  notifyCommentScreen: screen(
    () => import('@/screens/notify/NotifyListScreens'),
    'NotifyCommentScreen',
  ),
  notifyLikeScreen: screen(() => import('@/screens/notify/NotifyListScreens'), 'NotifyLikeScreen'),
  notifyFollowScreen: screen(
    () => import('@/screens/notify/NotifyListScreens'),
    'NotifyFollowScreen',
  ),
  notifyBdScreen: screen(() => import('@/screens/notify/NotifyListScreens'), 'NotifyBdScreen'),
  copyDetailScreen: screen(
    () => import('@/screens/score/CopyDetailScreen/CopyDetailScreen'),
    'CopyDetailScreen',
  ),
  hollyDetailScreen: screen(() => import('@/screens/score/HollyDetailScreen'), 'HollyDetailScreen'),
  zaieDetailScreen: screen(() => import('@/screens/score/ZaieDetailScreen'), 'ZaieDetailScreen'),
  unionDetailScreen: screen(
    () => import('@/screens/score/UnionDetailScreen/UnionDetailScreen'),
    'UnionDetailScreen',
  ),
  devilChallengeScreen: screen(
    () => import('@/screens/score/DevilChallengeScreen/DevilChallengeScreen'),
    'DevilChallengeScreen',
  ),
  iconPreviewScreen: screen(() => import('@/screens/developer/IconPreview'), 'IconPreview'),
  bdHotScreen: screen(() => import('@/screens/bd/BDHotScreen'), 'BDHotScreen'),
  petHotScreen: screen(() => import('@/screens/bd/PetHotScreen/PetHotScreen'), 'PetHotScreen'),
  backGuideScreen: screen(
    () => import('@/screens/campaign/special/BackGuideScreen'),
    'BackGuideScreen',
  ),
  newServerReservationScreen: screen(
    () => import('@/screens/campaign/special/SpecialPage'),
    'NewServerReservationScreen',
  ),
  newVersionPreheatScreen: screen(
    () => import('@/screens/campaign/special/SpecialPage'),
    'NewVersionPreheatScreen',
  ),
  doubleFestivalScreen: screen(
    () => import('@/screens/campaign/special/SpecialPage'),
    'DoubleFestivalScreen',
  ),
  privateSettingScreen: screen(
    () => import('@/screens/settings/PrivateSettingScreen/PrivateSettingScreen'),
    'PrivateSettingScreen',
  ),
  zyzmScreen: screen(() => import('@/screens/campaign/special/SpecialPage'), 'ZyzmScreen'),
  specialArticleScreen: screen(
    () => import('@/screens/campaign/special/SpecialArticleScreen'),
    'SpecialArticleScreen',
  ),
  introduceScreen: screen(() => import('@/screens/junior/IntroduceScreen'), 'IntroduceScreen'),
  passwordScreen: screen(() => import('@/screens/junior/PasswordScreen'), 'PasswordScreen'),
  closeScreen: screen(() => import('@/screens/junior/CloseScreen'), 'CloseScreen'),
  juniorProtectHomeScreen: screen(
    () => import('@/navigation/MainTabStackNavigator/JuniorProtectHomeScreen'),
    'JuniorProtectHomeScreen',
  ),
  notifySystemScreen: screen(
    () => import('@/screens/notify/NotifySystemScreen/NotifySystemScreen'),
    'NotifySystemScreen',
  ),
  weekReportOverviewScreen: screen(
    () => import('@/screens/score/WeekReportOverviewScreen/WeekReportOverviewScreen'),
    'WeekReportOverviewScreen',
  ),
  dayReportOverviewScreen: screen(
    () => import('@/screens/score/DayReportOverviewScreen/DayReportOverviewScreen'),
    'DayReportOverviewScreen',
  ),
  dailyRankScreen: screen(
    () => import('@/screens/score/DailyRankScreen/DailyRankScreen'),
    'DailyRankScreen',
  ),
  encyclopediaHomeScreen: screen(
    () => import('@/screens/encyclopedia/EncyclopediaHomeScreen'),
    'EncyclopediaHomeScreen',
  ),
  encyclopediaScreen: screen(
    () => import('@/screens/encyclopedia/EncyclopediaScreen'),
    'EncyclopediaScreen',
  ),
  encyclopediaSearchScreen: screen(
    () => import('@/screens/encyclopedia/EncyclopediaSearchScreen'),
    'EncyclopediaSearchScreen',
  ),
  equipmentFeedbackScreen: screen(
    () => import('@/screens/settings/feedback/EquipmentFeedbackScreen'),
    'EquipmentFeedbackScreen',
  ),
  feedbackAppScreen: screen(
    () => import('@/screens/settings/feedback/FeedbackAppScreen'),
    'FeedbackAppScreen',
  ),
} satisfies Record<RouteName, ComponentType>;

export const AccountPrompt = screen(() => import('@/screens/role/AccountPrompt'), 'AccountPrompt');

export const TAB_SCREENS: Record<TabName, Loadable> = {
  articleScreen: screen(
    () => import('@/screens/article/ArticleScreen/ArticleScreen'),
    'ArticleScreen',
  ),
  newsHomeScreen: screen(
    () => import('@/screens/community/NewsHomeScreen/NewsHomeScreen'),
    'NewsHomeScreen',
  ),
  bdScreen: screen(() => import('@/screens/bd/BDScreen/BDScreen'), 'BDScreen'),
  toolScreen: screen(() => import('@/screens/tool/ToolScreen/ToolScreen'), 'ToolScreen'),
  scoreScreen: screen(() => import('@/screens/score/ScoreScreen/ScoreScreen'), 'ScoreScreen'),
};
