import { DownloadIcon } from '@/components/icons/arrows';
import { ClockIcon, NoteIcon } from '@/components/icons/marks';
import {
  DressIcon,
  FeedbackIcon,
  JuniorProtectIcon,
  SettingIcon,
  User2Icon,
  UserAgreementIcon,
} from '@/components/icons/menu';
import { Text } from '@/components/Text';
import { userActionReport } from '@/core/report';
import type { PlainRouteName, RouteArgs, RouteTarget } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { isTest, THIRD_PARTY_LIST_URL, USER_AGREEMENT_URL } from '@/core/settings';
import { useGuest } from '@/hooks/useGuest';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import type { DrawerItem } from '@/navigation/drawer/drawerItem';
import { useUpdateCheck } from '@/navigation/drawer/useUpdateCheck';
import { accountBridge } from '@/platform/accountBridge';
import { useAppSelector } from '@/store/hooks';
import { getIsStaging } from '@/store/slices/runtime';

/** Groups that a store's reviewers don't see, by their first row. */
const HIDDEN_IN_REVIEW = ['我的角色', '检查更新', '意见反馈'];

/** The drawer's rows in their groups. */
export function useDrawerMenu(): DrawerItem[][] {
  const linkToScreen = useLinkToScreen();
  const { loginPressIntercept } = useGuest();
  const { checking, hasUpdate, checkUpdate } = useUpdateCheck();
  const isStaging = useAppSelector(getIsStaging);

  const open =
    (...[screen, params]: RouteArgs) =>
    () =>
      linkToScreen({ screen, params } as RouteTarget);
  const openAndReport = (screen: PlainRouteName, op_type: string) => () => {
    linkToScreen({ screen });
    void userActionReport({ op_type });
  };

  const groups: DrawerItem[][] = [
    [{ label: '我的发布', Icon: NoteIcon, needLogin: true, onPress: open('myPublishScreen') }],
    [
      {
        label: '我的角色',
        Icon: User2Icon,
        needLogin: true,
        onPress: openAndReport('myAvatarScreen', 'myRole'),
      },
    ],
    [
      {
        label: '个性装扮',
        Icon: DressIcon,
        needLogin: true,
        onPress: openAndReport('myDressScreen', 'gexingzhuangban'),
      },
    ],
    [
      {
        label: '设置',
        Icon: SettingIcon,
        onPress: () => loginPressIntercept(open('settingScreen')),
      },
    ],
    [
      {
        label: '青少年模式',
        Icon: JuniorProtectIcon,
        iconSize: ws(24),
        onPress: open('introduceScreen'),
      },
    ],
    [
      {
        label: '检查更新',
        Icon: checking ? ClockIcon : DownloadIcon,
        onPress: () => void checkUpdate(true),
        right: hasUpdate && <Text.Primary textSize="s">有更新</Text.Primary>,
      },
    ],
    [
      {
        label: '个人信息清单',
        Icon: UserAgreementIcon,
        needLogin: true,
        onPress: () => accountBridge.showPersonalInfoList(),
      },
      {
        label: '第三方信息共享清单',
        Icon: UserAgreementIcon,
        onPress: open('webviewScreen', { url: THIRD_PARTY_LIST_URL, title: '第三方服务共享清单' }),
      },
      {
        label: '隐私政策',
        Icon: UserAgreementIcon,
        onPress: open('webviewScreen', { url: USER_AGREEMENT_URL, title: '用户协议与隐私政策' }),
      },
    ],
    [{ label: '意见反馈', Icon: FeedbackIcon, onPress: open('feedbackScreen') }],
  ];
  if (isTest) {
    groups.push([
      { label: '开发者工具-icon预览', Icon: SettingIcon, onPress: open('iconPreviewScreen') },
    ]);
  }
  return isStaging ? groups.filter(([first]) => !HIDDEN_IN_REVIEW.includes(first.label)) : groups;
}
