import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { articleImages } from '@/assets/articleImages';
import { BDCreateBtn } from '@/components/build/BDCreateBtn';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { VERSION_HISTORY } from '@/core/settings';
import { useFaceCfg } from '@/data/articles/useFaceCfg';
import { useTagList } from '@/data/config/useTagList';
import { useLinkParse } from '@/hooks/useLinkParse';
import { isIos } from '@/platform/platformName';
import { useAppSelector } from '@/store/hooks';
import { getTagList } from '@/store/slices/commonConfig';
import { getBgTheme } from '@/store/slices/runtime';

import { ActModal } from './ActModal';
import { Columns } from './Columns';
import { Header } from './Header';

/** The first tab: the editors' articles, column by column. */
export function ArticleScreen() {
  const { bgColor, bgHeader } = useAppSelector(getBgTheme);
  const backgroundColor = bgColor || styleConfig.background.$defaultColor;
  const { hasFailed, refetch } = useTagList();
  const columns = useAppSelector(getTagList);
  const { faceCfg, faceShow, setFaceShow } = useFaceCfg();
  const linkParse = useLinkParse();

  return (
    <View style={[flex1, { backgroundColor }]}>
      {isIos && !!bgHeader && (
        <>
          <ThemeBgHeader bgHeader={bgHeader} />
          <LinearGradient colors={['transparent', backgroundColor]} style={styles.fade} />
        </>
      )}
      {columns.length > 0 ? (
        <Columns columns={columns} />
      ) : (
        <>
          <Header />
          {hasFailed ? (
            <LoadFailed onRetry={() => void refetch()} />
          ) : (
            <Status type="loading" description="数据加载中" />
          )}
        </>
      )}
      <BDCreateBtn
        accessibilityLabel="版本历史"
        size={ws(50)}
        source={articleImages['article/version'].source}
        onPress={() => void linkParse(VERSION_HISTORY)}
      />
      {faceCfg && (
        <ActModal isOpen={faceShow} faceCfg={faceCfg} onClose={() => setFaceShow(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Over the lower end of the picture, which shows behind the first card. */
  fade: { position: 'absolute', top: ws(120), left: 0, right: 0, height: ws(121) },
});
