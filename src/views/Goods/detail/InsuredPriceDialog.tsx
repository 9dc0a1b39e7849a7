import {useImperativeHandle, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {ArticleText} from '../../../components/ArticleText';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {WideButton} from '../../../components/WideButton';
import ImageRes from '../../../image/ImageRes';
import {commonApi, type Article} from '../../../services/commonApi';
import {BottomPanel} from './BottomPanel';

export interface InsuredPriceDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}

/** Price protection and refund. */
const articleIds = [486, 484];

/** What the school guarantees with every purchase. */
export function InsuredPriceDialog({ref}: {ref: Ref<InsuredPriceDialogHandle>}) {
  const styles = useStyles();
  const [isVisible, setVisible] = useState(false);
  const [articles, setArticles] = useState<Partial<Record<number, Article>>>({});

  const loadMissing = () => {
    for (const id of articleIds.filter((each) => !articles[each])) {
      // One that fails is asked for at the next opening.
      commonApi.get({id}).then((article) => setArticles((all) => ({...all, [id]: article})), () => undefined);
    }
  };
  useImperativeHandle(ref, () => ({
    showOrDismiss(visible) {
      setVisible(visible);
      if (visible) loadMissing();
    },
  }));
  const close = () => setVisible(false);

  return (
    <BottomPanel visible={isVisible} title="服务保障" onClose={close} foot={<WideButton label="确定" onPress={close} />}>
      {articleIds.flatMap((id) => {
        const article = articles[id];
        if (!article) return [];
        return [
          <View key={id} style={styles.article}>
            <View style={styles.head}>
              <Image source={ImageRes.check_circle_f64a20} style={styles.check} />
              <Text style={styles.title}>{article.title}</Text>
            </View>
            <ArticleText html={article.content} fontSize={13} lineHeight={21} />
          </View>,
        ];
      })}
    </BottomPanel>
  );
}

const useStyles = createStyles({
  article: {gap: 4},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  check: {width: 16, height: 16},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
});
