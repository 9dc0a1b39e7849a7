/*
 * Reads the comments on one product and lists them as cards. The page supplies `load`, and the
 * request is keyed by the product's id, so another product brings another read. Until there is at
 * least one comment, the request's state goes to LoadState with the empty tip inside it.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import UserAvatar from '../../../components/UserAvatar';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import type {ProductComment} from '../../../services/goodsRecords';

interface Props {
  /**
   * Must be above 0 for anything to be read; with 0 the request stays disabled.
   */
  productID: number;
  load: (asked: {courseId: number}) => Promise<ProductComment[]>;
}

/** What students say of a product. */
export function GoodsComments({productID, load}: Props) {
  const styles = useStyles();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- `load` is the page's own memory and asks for nothing else
  const {data = [], ...read} = useRequest(() => load({courseId: productID}), [productID], {enabled: productID > 0, quiet: true});
  // `data` falls back to an empty list, so a read that has brought nothing yet and a product
  // without comments both come this way. LoadState gets the rest of the request's result to tell
  // them apart.
  if (!data.length) {
    return (
      <LoadState {...read}>
        <EmptyTip text="暂无评价" img={ImageRes.no_address} />
      </LoadState>
    );
  }
  // The position serves as the key. That suits cards without state of their own, as these are; a
  // card that kept state would need a key that moves with its comment.
  return (
    <View style={styles.page}>
      <Text style={styles.heading}>学员好评</Text>
      {data.map((comment, index) => (
        <GoodsCommentItem key={index} {...comment} />
      ))}
    </View>
  );
}

/**
 * Takes the comment's fields as props, spread by the list above. The time is shown just as it
 * came, without formatting.
 */
function GoodsCommentItem({headImg, nickname, createdAt, content}: ProductComment) {
  const styles = useStyles();
  return (
    <Card>
      <View style={styles.who}>
        <UserAvatar avatar={headImg} style={styles.face} />
        <View>
          <Text style={styles.name}>{nickname}</Text>
          <Text style={styles.time}>{createdAt}</Text>
        </View>
      </View>
      <Text style={styles.text}>{content}</Text>
    </Card>
  );
}

/**
 * The face's radius of 17 is half its side of 34, which makes it round.
 */
const useStyles = createStyles({
  page: {gap: 10, padding: 15},
  heading: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  who: {flexDirection: 'row', alignItems: 'center', gap: 10},
  face: {width: 34, height: 34, marginLeft: 0, borderRadius: 17},
  name: {fontSize: 13, lineHeight: 18, color: shades.text},
  time: {fontSize: 11, lineHeight: 16, color: shades.quietText},
  text: {marginTop: 10, fontSize: 13, lineHeight: 20, color: shades.softText},
});
