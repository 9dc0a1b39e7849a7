import {defaultHTMLElementModels, RenderHTML, type CustomBlockRenderer, type Element, type RenderHTMLProps} from '@native-html/render';

import {appConfig} from '../../utils/appConfig';
import {useShade} from '../createStyles';
import {HtmlImage} from './HtmlImage';
import {HtmlTable} from './HtmlTable';
import type {RichTextProps} from './index';

/** Everything that paragraphs of text cannot show. No script runs: the tags become views of the app. */
export default function HtmlView({html, fontSize, lineHeight, onLink}: RichTextProps) {
  const color = useShade('#2B2B2B', '#D1D1D1');
  const openLink = (_: unknown, url: string) => {
    if (/^https?:/i.test(url)) onLink?.(url);
  };
  return (
    <RenderHTML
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
const tagsStyles = {
  p: {marginTop: 3, marginBottom: 3},
  a: {color: '#3A74FF', textDecorationLine: 'none'},
  table: {fontSize: 12, lineHeight: 18},
} as const;
const renderers = {table: HtmlTable, img: HtmlImage} satisfies Record<string, CustomBlockRenderer>;

const addStyle = (element: Element, style: string) => {
  element.attribs.style = `${style};${element.attribs.style ?? ''}`;
};
/** Word processors write the ink into every text; at night it would be black on black. */
const blackInk = /(^|;)\s*color\s*:\s*(black|windowtext|#(000|111|222|333){1,2}|rgba?\((\s*[0-5]?\d\s*,?){3}[^)]*\))\s*(?=;|$)/gi;

/** Old tags and those of word processors would vanish with their text. */
const visitors = {
  onElement(element: Element) {
    const {name, attribs} = element;
    if (name === 'font' && attribs.color) addStyle(element, `color:${attribs.color}`);
    if (name === 'center') addStyle(element, 'text-align:center');
    if (/^h\d$/.test(name)) addStyle(element, 'font-weight:bold');
    if (/^(h\d|center)$/.test(name)) element.name = 'p';
    else if (!(name in defaultHTMLElementModels)) element.name = 'span';
    if (attribs.style) attribs.style = attribs.style.replace(blackInk, '');
  },
};
