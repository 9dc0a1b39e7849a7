/*
 * Pages through a product's film and pictures, with a counter in the corner. One page number
 * drives both the pager and the counter. The film, if there is one, takes the first page and moves
 * the pictures back by one.
 */
import {useState} from 'react';
import {Image, Pressable, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import {navigate} from '../../../navigation';
import {isPad} from '../../../utils/device/deviceUtils';
import {SmallVideo} from './SmallVideo';

/** A product's film and pictures. A tap shows them large. */
export function GoodSwiper({videoUrl, imageArr}: {videoUrl: string; imageArr: string[]}) {
  const styles = useStyles();
  const [page, setPage] = useState(0);
  // Without pictures only the empty strip is drawn, even if there is a film. The hooks stand above
  // this return because they must run on each render.
  if (!imageArr.length) return <View style={styles.strip} />;

  // Also the distance between a page and its picture: with a film and three pictures there are
  // four pages, and page 2 shows imageArr[1].
  const films = videoUrl ? 1 : 0;
  const count = imageArr.length + films;
  // Takes a place among the pictures, not a page; -1 stands for the film.
  const goLook = (imageIndex: number) => navigate('GoodsImageAndVideo', {videoUrl, imageArr, imageIndex});
  return (
    <View style={styles.strip}>
      <Pager
        count={count}
        index={page}
        onChange={setPage}
        renderPage={(index) =>
          index < films ? (
            <SmallVideo url={videoUrl} cover={imageArr[0]} onOpen={() => goLook(-1)} />
          ) : (
            <Pressable role="button" aria-label={`图片${index - films + 1}`} style={styles.page} onPress={() => goLook(index - films)}>
              <Image source={{uri: imageArr[index - films]}} resizeMode={isPad ? 'contain' : 'stretch'} style={styles.picture} />
            </Pressable>
          )
        }
      />
      <Text style={styles.counter}>{`${page + 1}/${count}`}</Text>
    </View>
  );
}

/**
 * The counter lies over the pager and lets touches through, so a tap on it still reaches the page.
 */
const useStyles = createStyles({
  strip: {width: '100%', aspectRatio: 16 / 9, backgroundColor: shades.line},
  page: {flex: 1},
  picture: {flex: 1},
  counter: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 22,
    color: 'white',
    backgroundColor: '#00000099',
    pointerEvents: 'none',
  },
});
