/*
 * Hands the HTML to RenderHTML, which turns it into native views. The visitors first repair the
 * parsed elements, then the tag styles apply, and tables and pictures go to renderers of their
 * own. The base address completes relative links and pictures before `openLink` or HtmlImage sees
 * them.
 */
import {RenderHTML, type CustomBlockRenderer, type RenderHTMLProps} from '@native-html/render';
import {useWindowDimensions} from 'react-native';

import {appConfig} from '../../utils/request/appConfig';
import {useShade} from '../createStyles';
import {shades} from '../shades';
import {HtmlImage} from './HtmlImage';
import {HtmlTable} from './HtmlTable';
import type {RichTextProps} from './index';
import {visitors} from './visitors';

/** Everything that paragraphs of text cannot show. No script runs: the tags become views of the app. */
export default function HtmlView({html, fontSize, lineHeight, onLink}: RichTextProps) {
  const color = useShade(shades.text);
  // Addresses of other kinds, such as `javascript:` or `mailto:`, end here without a call.
  const openLink = (_: unknown, url: string) => {
    if (/^https?:/i.test(url)) onLink?.(url);
  };
  const {width} = useWindowDimensions();
  return (
    <RenderHTML
      contentWidth={width}
      source={{html, baseUrl: appConfig.BASE_URL}}
      baseStyle={{color, fontSize, lineHeight}}
      tagsStyles={tagsStyles}
      ignoredStyles={ignoredStyles}
      domVisitors={visitors}
      renderers={renderers}
      renderersProps={{a: {onPress: openLink}}}
    />
  );
}

/** Texts are read in the student's size, on the page's own ground. */
const ignoredStyles: RenderHTMLProps['ignoredStyles'] = ['fontFamily', 'fontSize', 'lineHeight', 'backgroundColor'];
/**
 * Kept outside the component, because a new object on each render would make RenderHTML rebuild
 * its engine. HtmlTable estimates its cells from the table's sizes here, so change both together.
 */
const tagsStyles = {
  p: {marginTop: 3, marginBottom: 3},
  a: {color: shades.accent, textDecorationLine: 'none'},
  ul: {marginTop: 3, marginBottom: 3},
  ol: {marginTop: 3, marginBottom: 3},
  sub: {lineHeight: 14},
  sup: {lineHeight: 14},
  table: {fontSize: 12, lineHeight: 18},
} as const;
const renderers = {table: HtmlTable, img: HtmlImage} satisfies Record<string, CustomBlockRenderer>;
