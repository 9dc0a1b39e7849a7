/*
 * Shows news articles in columns, with a tab bar over a pager. Both are driven by the one index
 * held in HotNews and report changes back to it, so a tap on a tab and a swipe end in the same
 * state. Articles are looked up for each page by the column's id. Each page reports its measured
 * height, and the frame around the pager takes the height of the page that shows.
 */
import {useState} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {goWebview} from '../../../navigation';
import type {NewsColumn, NewsGroup, NewsItem} from '../../../services/newsApi';
import {isPad} from '../../../utils/device/deviceUtils';
import {appConfig} from '../../../utils/request/appConfig';
import {useHomeReport} from '../reports';
import {HomeSectionTitle} from './HomeSectionTitle';

/**
 * A cap for each column; the button at the foot of a page leads to the rest.
 */
const MOST_ARTICLES = 10;
/** Until the page has been measured. */
const FIRST_HEIGHT = 300;
/**
 * Needs nothing from a component, so the section's title and the button under the articles share
 * it.
 */
const openAll = () => void goWebview({url: `${appConfig.BASE_URL}/info`});

/** The school's news: a page for each column. */
export function HotNews({columns, groups}: {columns: NewsColumn[]; groups: NewsGroup[]}) {
  const {tellCard} = useHomeReport();
  // A place in columns, not a column's id.
  const [index, setIndex] = useState(0);
  // The pages lie beside one another and are as high as their articles: the section follows the one that shows.
  const [heights, setHeights] = useState<Record<number, number>>({});

  // Reports first, then opens the article's own page. Column "exam" and id 12 give a path that
  // ends in /info/exam/12.html.
  const open = (article: NewsItem) => {
    const {id, title, column_url: column} = article;
    tellCard('热点资讯', {id, name: title});
    void goWebview({url: `${appConfig.BASE_URL}/info/${column}/${id}.html`});
  };
  // Matches by id, so groups may come in another order than columns. With columns 5 and 8 and
  // groups 8 and 5, place 0 still gets the articles of 5. A column without a group gets an empty
  // list, and its page shows just the button.
  const articlesOf = (place: number) => (groups.find(({cat_id}) => cat_id === columns[place]?.id)?.data ?? []).slice(0, MOST_ARTICLES);
  // Heights are merged into the latest known record through a function. Several pages can be
  // measured before the next render, and a spread of the outer heights would then keep only the
  // last one.
  return (
    <View>
      <HomeSectionTitle title="热点资讯" moreText="更多" handleClick={openAll} />
      <HotNewsTabBar columns={columns} index={index} onChange={setIndex} />
      <View style={{height: heights[index] ?? FIRST_HEIGHT}}>
        <Pager
          count={columns.length}
          index={index}
          onChange={setIndex}
          renderPage={(place) => (
            // Hidden they have no height, and Home would lose its place.
            <View onLayout={({nativeEvent: {layout}}) => layout.height && setHeights((known) => ({...known, [place]: layout.height}))}>
              <HotNewsPage articles={articlesOf(place)} onPress={open} />
            </View>
          )}
        />
      </View>
    </View>
  );
}

/**
 * The bar holds no state of its own: the chosen tab follows from index alone.
 */
interface TabBarProps {
  columns: NewsColumn[];
  index: number;
  onChange: (index: number) => void;
}

/**
 * The tabs are announced as a radio group because exactly one column is shown at a time. A tap
 * passes on the tab's place, which is also the page's place in the pager.
 */
function HotNewsTabBar({columns, index, onChange}: TabBarProps) {
  const styles = useStyles();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} role="radiogroup" aria-label="资讯栏目" contentContainerStyle={styles.tabs}>
      {columns.map(({id, title}, place) => (
        <Touchable key={id} role="radio" aria-checked={place === index} style={[styles.tab, place === index && styles.chosen]} onPress={() => onChange(place)}>
          <Text style={[styles.tabText, place === index && styles.chosenText]}>{title}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

function HotNewsPage({articles, onPress}: {articles: NewsItem[]; onPress: (article: NewsItem) => void}) {
  const styles = useStyles();
  // One flag for the whole page: the first cover that fails to load removes the covers of all its
  // articles, and they stay away as long as the page is mounted.
  const [hasCovers, setCovers] = useState(true);
  return (
    <View style={styles.page}>
      {articles.map((article, place) => {
        // Made a real boolean because it is used with && among the children. A bare 0 would
        // otherwise be rendered outside a Text, which React Native rejects.
        const isTop = Boolean(article.isTop);
        // The first article has no line above it. Empty facts are filtered out before joining, so
        // a missing column title leaves no leading spaces.
        return (
          <Touchable key={place} style={[styles.article, place > 0 && styles.next]} onPress={() => onPress(article)}>
            <View style={styles.words}>
              <Text numberOfLines={isPad ? 1 : 2} style={styles.headline}>
                {article.title}
              </Text>
              <View style={styles.facts}>
                {isTop && <Text style={styles.top}>置顶</Text>}
                <Text style={styles.note}>{[article.column_title, article.created_at].filter(Boolean).join('  ')}</Text>
              </View>
            </View>
            {isTop && hasCovers && Boolean(article.cover) && (
              <Image source={{uri: appConfig.BASE_URL + article.cover}} style={styles.cover} onError={() => setCovers(false)} />
            )}
          </Touchable>
        );
      })}
      <Touchable style={styles.more} onPress={openAll}>
        <Text style={styles.moreText}>点击查看更多</Text>
      </Touchable>
    </View>
  );
}

/**
 * In a tab, chosen and chosenText come later in the style array and so override the plain colours.
 * The flexible words take the width that the cover leaves, or the whole row when there is no
 * cover.
 */
const useStyles = createStyles({
  tabs: {gap: 10, paddingHorizontal: 15, paddingBottom: 12},
  tab: {justifyContent: 'center', height: 30, paddingHorizontal: 14, borderWidth: StyleSheet.hairlineWidth, borderRadius: 15, borderColor: shades.border},
  chosen: {borderColor: shades.accent, backgroundColor: shades.accent},
  tabText: {fontSize: 13, color: shades.softText},
  chosenText: {color: 'white'},
  page: {marginHorizontal: 15, paddingHorizontal: 14, paddingBottom: 14, borderRadius: 10, backgroundColor: shades.surface},
  article: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14},
  next: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  words: {flex: 1, gap: 8},
  headline: {fontSize: 15, lineHeight: 22, color: shades.text},
  facts: {flexDirection: 'row', alignItems: 'center', gap: 6},
  top: {paddingHorizontal: 4, borderRadius: 3, fontSize: 10, lineHeight: 16, overflow: 'hidden', color: 'white', backgroundColor: '#C2500A'},
  note: {flex: 1, fontSize: 12, lineHeight: 17, color: shades.quietText},
  cover: {width: 111, height: 78, borderRadius: 6},
  more: {alignItems: 'center', justifyContent: 'center', height: 40, marginTop: 6, borderWidth: 1, borderRadius: 20, borderColor: shades.border},
  moreText: {fontSize: 13, color: shades.softText},
});
