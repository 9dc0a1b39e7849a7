import {lazy, Suspense} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../createStyles';
import {shades} from '../shades';
import {isPlain, paragraphsOf} from './paragraphs';

const HtmlView = lazy(() => import('./HtmlView'));

export interface RichTextProps {
  html: string;
  fontSize: number;
  lineHeight: number;
  /** Gets the address of a tapped link: http and https only. Without it links are plain text. */
  onLink?: (url: string) => void;
}

/**
 * What the school wrote as HTML, in the reader's own size. Plain paragraphs, as most questions have them, are drawn at
 * once. They also stand in for everything else until the HTML view has loaded.
 */
export function RichText(props: RichTextProps) {
  const plain = <Paragraphs {...props} />;
  if (isPlain(props.html)) return plain;
  return (
    <Suspense fallback={plain}>
      <HtmlView {...props} />
    </Suspense>
  );
}

function Paragraphs({html, fontSize, lineHeight}: RichTextProps) {
  const {text} = useStyles();
  return (
    <View>
      {paragraphsOf(html).map((paragraph, index) => (
        <Text key={index} style={[text, {fontSize, lineHeight}]}>
          {paragraph}
        </Text>
      ))}
    </View>
  );
}

const useStyles = createStyles({
  text: {marginVertical: 3, color: shades.text},
});
