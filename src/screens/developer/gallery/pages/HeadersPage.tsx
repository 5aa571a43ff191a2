import { StyleSheet } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { HeaderLeft } from '@/components/header/HeaderLeft';
import { HeaderSearch } from '@/components/header/HeaderSearch';
import { JuniorProtectHeaderBar } from '@/components/header/JuniorProtectHeaderBar';
import { ShareIcon } from '@/components/icons/social';
import { SearchInput } from '@/components/search/SearchInput';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

export function HeadersPage() {
  return (
    <Samples>
      <Sample label="HeaderSearch" wide>
        <HeaderSearch hasBg placeholder="热搜话题轮播词条" />
      </Sample>
      <Sample label="HeaderBar" wide>
        <HeaderBar title="每日签到" right={<ShareIcon />} />
        <HeaderBar
          title="一个比标题栏还要长的标题，末尾只好用省略号代替了"
          showBack={false}
          left={<Text>取消</Text>}
          right={<Text.Primary>发布</Text.Primary>}
        />
        <HeaderBar title="没有背景" backgroundImageSource="transparent" />
      </Sample>
      <Sample label="JuniorProtectHeaderBar / HeaderLeft" wide>
        <JuniorProtectHeaderBar />
        <HeaderLeft style={styles.back} />
      </Sample>
      <Sample label="showThemeBg" wide style={styles.themed}>
        <HeaderBar title="战绩" showThemeBg />
      </Sample>
      <Sample label="SearchInput">
        <SearchInput
          autoFocus={false}
          value="霜喉"
          right={<Text.Primary ml={10}>取消</Text.Primary>}
        />
        <SearchInput autoFocus={false} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: styleConfig.$appPaddingX },
  themed: { height: ws(240) },
});
