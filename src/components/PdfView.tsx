import {useRef} from 'react';
import Pdf from 'react-native-pdf';

import {createStyles} from './createStyles';
import {shades} from './shades';

interface PdfViewProps {
  url: string;
  /** Counted from 0. */
  onPage?: (page: number, count: number) => void;
  onError?: (error: unknown) => void;
  /** A tap on a page, counted from 0, and where the file lies. */
  onPagePress?: (file: string, page: number) => void;
}

/** A PDF that scrolls and can be enlarged with two fingers. It fills its parent. */
export function PdfView({url, onPage, onError, onPagePress}: PdfViewProps) {
  const styles = useStyles();
  const file = useRef(url);
  return (
    <Pdf
      source={{uri: url, cache: true}}
      trustAllCerts={false}
      style={styles.pages}
      onPageChanged={(page, count) => onPage?.(page - 1, count)}
      onError={onError}
      onLoadComplete={(_count, path) => void (file.current = path)}
      onPageSingleTap={(page) => onPagePress?.(file.current, page - 1)}
    />
  );
}

const useStyles = createStyles({pages: {flex: 1, backgroundColor: shades.page}});
