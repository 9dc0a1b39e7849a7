import Pdf from 'react-native-pdf';

import {createStyles} from './createStyles';
import {shades} from './shades';

interface PdfViewProps {
  url: string;
  /** Counted from 0. */
  onPage?: (page: number, count: number) => void;
  onError?: (error: unknown) => void;
}

/** A PDF that scrolls and can be enlarged with two fingers. It fills its parent. */
export function PdfView({url, onPage, onError}: PdfViewProps) {
  const styles = useStyles();
  return (
    <Pdf
      source={{uri: url, cache: true}}
      trustAllCerts={false}
      style={styles.pages}
      onPageChanged={(page, count) => onPage?.(page - 1, count)}
      onError={onError}
    />
  );
}

const useStyles = createStyles({pages: {flex: 1, backgroundColor: shades.page}});
