import RenderHTML, {
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type RenderHTMLProps,
} from '@native-html/render';
import { useWindowDimensions } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';
import { useLinkParse } from '@/hooks/useLinkParse';
import { isAndroid } from '@/platform/platformName';

import { adaptElement } from './adaptElement';
import { findBodyPictures } from './bodyPictures';
import { BodyPicturesContext, ImgRenderer } from './ImgRenderer';

const { color, size } = styleConfig.text;

const htmlContainer: MixedStyleDeclaration = {
  fontFamily: FONT_FAMILY,
  fontSize: isAndroid ? 16 : size.$m,
  lineHeight: 1.6 * size.$m,
  color: color.$default,
};

// The app's font has one weight: rank comes from size and colour.
const strong: MixedStyleDeclaration = { fontWeight: 'normal', color: color.$light };
const heading = (fontSize: number): MixedStyleDeclaration => ({
  fontWeight: 'normal',
  fontSize: ws(fontSize),
  lineHeight: ws(fontSize * 1.45),
  color: color.$lighter,
  marginTop: ws(22),
  marginBottom: ws(6),
});
const list: MixedStyleDeclaration = { marginVertical: ws(4), paddingLeft: ws(22) };

const tagsStyles: MixedStyleRecord = {
  p: { marginVertical: ws(8), letterSpacing: 1 },
  strong,
  b: strong,
  h1: heading(22),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(16),
  h6: heading(16),
  ul: list,
  ol: list,
  li: { marginBottom: ws(6), paddingLeft: ws(2), letterSpacing: 1 },
  a: {
    color: styleConfig.tabBar.$defaultColor,
    textDecorationColor: styleConfig.border.$color,
  },
  blockquote: {
    marginVertical: ws(10),
    marginHorizontal: 0,
    paddingVertical: ws(10),
    paddingHorizontal: ws(14),
    borderLeftWidth: ws(2),
    borderLeftColor: styleConfig.border.$color,
    backgroundColor: styleConfig.background.$dark,
    color: color.$secondary,
    letterSpacing: 1,
  },
  figure: { marginVertical: ws(8), marginHorizontal: 0 },
  figcaption: {
    fontStyle: 'normal',
    fontSize: ws(12),
    lineHeight: ws(20),
    textAlign: 'center',
    color: color.$secondary,
  },
  hr: { marginVertical: ws(14), backgroundColor: styleConfig.border.$thinColor },
};

const settings = {
  baseStyle: htmlContainer,
  tagsStyles,
  systemFonts: [FONT_FAMILY],
  renderers: { img: ImgRenderer },
  defaultTextProps: { selectable: false, allowFontScaling: false },
  domVisitors: { onElement: adaptElement },
  ignoredDomTags: [
    ...['script', 'style', 'iframe', 'object', 'embed', 'video', 'audio', 'canvas', 'svg', 'math'],
    ...['xml', 'head', 'title', 'template', 'noscript', 'select', 'datalist', 'textarea'],
  ],
  enableExperimentalGhostLinesPrevention: true,
  enableExperimentalMarginCollapsing: true,
  enableExperimentalBRCollapsing: true,
} satisfies Partial<RenderHTMLProps>;

/** An article's text. It is parsed and rendered as the app's own elements, so nothing in it can run. */
export function ArticleHtml({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  const linkParse = useLinkParse();
  return (
    <BodyPicturesContext value={findBodyPictures(html)}>
      <RenderHTML
        {...settings}
        source={{ html: html || '<div></div>' }}
        contentWidth={width}
        renderersProps={{
          ol: { enableDynamicMarkerBoxWidth: true },
          // The address as it was written: the renderer's own is resolved against "about://".
          a: { onPress: (_event, _resolved, { href }) => void linkParse(href.trim()) },
        }}
      />
    </BodyPicturesContext>
  );
}
