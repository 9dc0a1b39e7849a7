/*
 * Shows a PDF as a column of canvases, which an effect appends by hand to a div that React leaves
 * empty. For each `url` it loads pdf.js, opens the file and draws the pages one after another,
 * with a loading sign until the first one stands. The cleanup sets `isOpen` to false, which ends
 * the loop, and clears the div for the next file.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView} from 'react-native';

import {createStyles} from './createStyles';
import {PageLoading} from './PageLoading';
import {shades} from './shades';

interface PdfViewProps {
  url: string;
  onPage?: (page: number, count: number) => void;
  onError?: (error: unknown) => void;
  onPagePress?: (file: string, page: number) => void;
}

/** Draws in the page itself: a worker of its own would need a file beside the bundle. */
async function prepare() {
  // pdf.js looks under this global name for its worker code before it starts a worker. Once the
  // name is set, `??=` skips the import.
  const page = globalThis as {pdfjsWorker?: unknown};
  // @ts-expect-error -- it comes without types
  page.pdfjsWorker ??= await import('pdfjs-dist/build/pdf.worker.min.mjs');
  const {getDocument, GlobalWorkerOptions} = await import('pdfjs-dist');
  GlobalWorkerOptions.workerSrc = 'in-page';
  return getDocument;
}

/**
 * Canvas pixels per PDF unit: a page 600 units wide gets 1200 pixels, which the style then fits to
 * the width of the box.
 */
const SHARPNESS = 2;

export function PdfView({url, onPage, onError, onPagePress}: PdfViewProps) {
  const styles = useStyles();
  const box = useRef<HTMLDivElement>(null);
  const [isReady, setReady] = useState(false);
  // Effect events read the newest props without being dependencies, so a parent that passes new
  // callbacks doesn't start the drawing again.
  const tellPage = useEffectEvent((page: number, count: number) => onPage?.(page, count));
  const tellPress = useEffectEvent((page: number) => onPagePress?.(url, page));
  const tellError = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const element = box.current;
    let isOpen = true;
    async function draw() {
      const getDocument = await prepare();
      const file = await getDocument({url}).promise;
      for (let number = 1; isOpen && number <= file.numPages; number++) {
        const page = await file.getPage(number);
        const viewport = page.getViewport({scale: SHARPNESS});
        const canvas = document.createElement('canvas');
        Object.assign(canvas, {width: viewport.width, height: viewport.height});
        Object.assign(canvas.style, {display: 'block', width: '100%', marginBottom: '8px'});
        await page.render({canvas, viewport}).promise;
        // The cleanup may have run while the page was being rendered; without this check a page of
        // the old file would land in the emptied div.
        if (!isOpen) return;
        canvas.onclick = () => tellPress(number - 1);
        element?.append(canvas);
        setReady(true);
        if (number === 1) tellPage(0, file.numPages);
      }
    }
    draw().catch((error) => isOpen && tellError(error));
    return () => {
      isOpen = false;
      element?.replaceChildren();
    };
  }, [url]);

  return (
    <ScrollView style={styles.pages}>
      {!isReady && <PageLoading />}
      <div ref={box} role="document" />
    </ScrollView>
  );
}

const useStyles = createStyles({pages: {flex: 1, backgroundColor: shades.page}});
