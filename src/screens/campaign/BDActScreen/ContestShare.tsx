import { StyleSheet } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { ShareImage } from '@/components/share/ShareImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { INVITE_SHARE_URL } from '@/core/settings';

import { Intro } from './IntroTab';

const LINK = {
  title: '首届词条共创大赛已开启',
  desc: '脑洞大开，AI生图，创作心仪的词条',
  link: INVITE_SHARE_URL,
};

export type ShareKind = 'picture' | 'link';

interface ContestShareProps {
  /** The open sheet, if any. */
  kind?: ShareKind;
  onChange: (kind?: ShareKind) => void;
}

/** Shares the introduction as a picture; that sheet leads on to sharing the contest's link. */
export function ContestShare({ kind, onChange }: ContestShareProps) {
  const close = () => onChange(undefined);
  const renderLinkRow = () => (
    <Touchable onPress={() => onChange('link')} style={styles.row}>
      <Text.Black>分享活动链接</Text.Black>
      <ArrowRightIcon size={ws(14)} color={styleConfig.text.color.$black} />
    </Touchable>
  );
  return (
    <>
      <ShareImage
        isOpen={kind === 'picture'}
        onClose={close}
        description={LINK.desc}
        SheetFooter={renderLinkRow}
      >
        <Intro isPoster />
      </ShareImage>
      <LinkShareModal isOpen={kind === 'link'} onClose={close} shareConfig={LINK} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
    borderBottomWidth: ws(0.33),
    borderBottomColor: '#978564',
  },
});
