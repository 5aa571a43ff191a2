import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { InfoIcon } from '@/components/icons/marks';
import { PatternCard } from '@/components/post/PatternCard';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { copyText } from '@/core/copyText';
import type { InviteDetail } from '@/core/records/social';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { INVITE_GUIDE_URLS } from '@/core/settings';
import { useRootNavigation } from '@/hooks/useRootNavigation';

const GUIDE_TEXTS = [
  '游戏主界面右上方，打开菜单',
  '打开活动界面',
  '进入“Zanthe邀约”活动，点击招募按钮，生成邀请码',
  '选择分享至ZantheTarnel即可',
];

const GUIDE = {
  title: '邀请码生成指引',
  guides: GUIDE_TEXTS.map((desc, step) => ({ desc, url: INVITE_GUIDE_URLS[step] })),
  hideDivider: true,
  showStartGame: true,
};

interface InviteCardProps {
  cardInfo?: Partial<InviteDetail>;
  style?: StyleProp<ViewStyle>;
}

/** When and where a player wants to play, with the code that joins them. */
export function InviteCard({ cardInfo = {}, style }: InviteCardProps) {
  const navigation = useRootNavigation();
  const { serverName, inviteCode, playTime, playMode } = cardInfo;

  const copy = async () => {
    if (await copyText(inviteCode!)) void userActionReport({ op_type: 'gameSpecialInviteCopy' });
  };

  return (
    <PatternCard
      title="邀你同玩"
      style={style}
      right={
        <View style={styles.tags}>
          {[...(playTime ?? []), ...(playMode ?? [])].map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      }
    >
      <View style={styles.body}>
        <View style={styles.lines}>
          <Text style={styles.line}>服务器：{serverName || '-'}</Text>
          <View style={styles.code}>
            <Text style={styles.line}>我的邀请码：{inviteCode || '未获取到邀请码'}</Text>
            {!inviteCode && (
              <Touchable
                accessibilityLabel={GUIDE.title}
                hitSlop={14}
                onPress={() => navigation.navigate('ruleScreen', GUIDE)}
              >
                <InfoIcon size={ws(15)} color={styleConfig.color.$fail} />
              </Touchable>
            )}
          </View>
        </View>
        {!!inviteCode && (
          <DButton
            bordered
            hitSlop={10}
            wrapperStyle={styles.copy}
            _text={{ style: styles.copyLabel }}
            onPress={copy}
          >
            复制邀请码
          </DButton>
        )}
      </View>
    </PatternCard>
  );
}

const styles = StyleSheet.create({
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: ws(4) },
  tag: {
    paddingHorizontal: ws(5),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$color,
    fontSize: ws(10),
    lineHeight: ws(15),
    color: styleConfig.text.color.$secondary,
  },
  body: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  lines: { flexShrink: 1, gap: ws(6) },
  code: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  line: { fontSize: ws(12), lineHeight: ws(17) },
  copy: { width: ws(74), height: ws(25) },
  copyLabel: { fontSize: ws(12) },
});
