/*
 * Shows two articles, on price protection and on refunds, in a bottom panel that the page opens
 * through the ref's handle. Nothing is read before the first opening; each later opening asks
 * again just for what hasn't arrived.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {ArticleText} from '../../../components/ArticleText';
import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import {WideButton} from '../../../components/WideButton';
import {together, useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {commonApi} from '../../../services/commonApi';
import {BottomPanel} from './BottomPanel';

export interface InsuredPriceDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}

/** What the school guarantees with every purchase: price protection and refund. */
export function InsuredPriceDialog({ref}: {ref: Ref<InsuredPriceDialogHandle>}) {
  const styles = useStyles();
  const [isVisible, setVisible] = useState(false);
  // Never set back, so closing the panel doesn't disable the reads again.
  const [isWanted, setWanted] = useState(false);
  const protection = useRequest(() => commonApi.get({id: 486}), [], {enabled: isWanted, quiet: true});
  const refund = useRequest(() => commonApi.get({id: 484}), [], {enabled: isWanted, quiet: true});
  // This order is also the order on the screen.
  const reads = [protection, refund];
  // An article that has its data is left out, so reopening the panel retries a failed read and
  // keeps what is there.
  const loadMissing = () => Promise.all(reads.filter(({data}) => !data).map(({reload}) => reload()));
  // Has no dependency list, so the handle is renewed on every render. `loadMissing` closes over
  // the current reads; a handle kept from the first render would go on seeing both as missing.
  useImperativeHandle(ref, () => ({
    showOrDismiss(visible) {
      setVisible(visible);
      // Closing ends here and starts no read.
      if (!visible) return;
      setWanted(true);
      void loadMissing();
    },
  }));
  const close = () => setVisible(false);

  // One article is enough to replace the load state, so a slow or failed second one doesn't hold
  // back the first.
  return (
    <BottomPanel visible={isVisible} title="服务保障" onClose={close} foot={<WideButton label="确定" onPress={close} />}>
      {reads.map(
        ({data: article}, index) =>
          article && (
            <View key={index} style={styles.article}>
              <View style={styles.head}>
                <Image source={ImageRes.check_circle_f64a20} style={styles.check} />
                <Text style={styles.title}>{article.title}</Text>
              </View>
              <ArticleText html={article.content} fontSize={13} lineHeight={21} />
            </View>
          ),
      )}
      {!protection.data && !refund.data && <LoadState {...together(...reads)} />}
    </BottomPanel>
  );
}

const useStyles = createStyles({
  article: {gap: 4},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  check: {width: 16, height: 16},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
});
