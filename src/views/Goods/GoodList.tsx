/*
 * Lets the student browse products by exam category and by kind. The outer component loads the
 * categories and turns the page's parameters into a starting tab and filter; Catalogue then keeps
 * both as positions in their lists. Tab and filter together decide which request productsOf makes,
 * and its answer fills the list.
 */
import {useState} from 'react';
import {FlatList, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {Tabs} from '../../components/Pager/Tabs';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goodsApi} from '../../services/goodsApi';
import type {ProductListItem} from '../../services/goodsRecords';
import {userApi} from '../../services/userApi';
import {filterList, PACKAGES} from '../../shared/goods/filterList';
import {Recommed} from '../../shared/goods/priceIcons';
import {ProductItem} from '../../shared/goods/ProductItem';
import {deviceFacts} from '../../utils/device/deviceUtils';

/**
 * Asks for the whole list in one page, as nothing here loads a second one.
 */
const ALL = 999;
/** One maker's store doesn't allow the word for "recommended". */
const first = {id: 0, simpleName: deviceFacts.maker === 'HUAWEI' ? '精品好课' : '推荐'};

/** The shop's catalogue: exam categories, kinds of products, and what there is of them. */
export default function GoodList() {
  const {examId = 0, type = 0} = useParams<'GoodList'>();
  const tree = useRequest(() => userApi.getOemExamTypeList(), []);
  // The tab of recommendations is put in front only when the school names categories. Without them
  // there are no tabs at all, and the empty tip shows instead of a catalogue.
  const tabs = tree.data?.[0]?.children?.length ? [first, ...tree.data[0].children] : [];
  if (!tabs.length) {
    return (
      <LoadState {...tree} title="选课中心">
        <EmptyTip text="当前品类下暂无课程" />
      </LoadState>
    );
  }
  // An exam that has no tab gives -1, which becomes 0 below, the first tab.
  const start = tabs.findIndex(({id}) => id === Number(examId));
  // The catalogue reads its starting values only when it mounts, so the key makes it start anew
  // when the page gets other parameters. A type that is no index of filterList starts at filter 0.
  return <Catalogue key={`${examId} ${type}`} tabs={tabs} startTab={Math.max(start, 0)} startFilter={type in filterList ? Number(type) : 0} />;
}

interface CatalogueProps {
  tabs: {id: number; simpleName: string}[];
  startTab: number;
  startFilter: number;
}

function Catalogue({tabs, startTab, startFilter}: CatalogueProps) {
  const styles = useStyles();
  const [tab, setTab] = useState(startTab);
  const [filter, setFilter] = useState(startFilter);
  // Should the categories shrink while the page is open, the position may point past their end;
  // then the recommendations show.
  const examID = tabs[tab]?.id ?? 0;
  // What the school recommends is the same list for every kind.
  const kind = examID === 0 ? 0 : filter;
  // On the first tab the kind stays 0, so pressing a chip there changes no dependency of the
  // request. The chip is remembered all the same: with filter 2 chosen, moving on to a category
  // asks for kind 2.
  const products = useRequest(() => productsOf(examID, kind), [examID, kind], {quietLater: true});
  // A sale may have begun or ended meanwhile.
  useFresh(products.reload);

  return (
    <Page isFixed title="选课中心">
      <Tabs titles={tabs.map(({simpleName}) => simpleName)} index={tab} onChange={setTab} icon={<Recommed size={14} />} />
      <View role="radiogroup" style={styles.filters}>
        {filterList.map(({title}, index) => (
          <Touchable
            key={title}
            role="radio"
            aria-checked={index === filter}
            style={[styles.chip, index === filter && styles.chosen]}
            onPress={() => setFilter(index)}
          >
            <Text style={[styles.chipText, index === filter && styles.chosenText]}>{title}</Text>
          </Touchable>
        ))}
      </View>
      {products.data?.length ? (
        <FlatList
          data={products.data}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={styles.list}
          renderItem={({item}) => (
            <Boundary of={item}>
              <ProductItem item={item} curProductIndex={filter} examID={examID} />
            </Boundary>
          )}
        />
      ) : (
        <LoadState {...products}>
          <EmptyTip text="当前品类下暂无课程" />
        </LoadState>
      )}
    </Page>
  );
}

/**
 * Three sources with two shapes of answer: the recommendations come as a bare list, the others as
 * a record with a list in it. Packages are asked for by categoryID, the other kinds by examId and
 * product type, with type 1 where the filter has none. A missing answer becomes an empty list, for
 * which the page shows its tip.
 */
async function productsOf(examId: number, kind: number): Promise<ProductListItem[]> {
  if (examId === 0) return (await goodsApi.goodLesson({id: 0, pageSize: ALL})) ?? [];
  const answer =
    kind === PACKAGES
      ? await goodsApi.list({categoryID: examId, page: 1, pageSize: ALL})
      : await goodsApi.productLlist({examId, productType: filterList[kind]?.productType ?? 1, page: 1, pageSize: 2000});
  return answer?.list ?? [];
}

const useStyles = createStyles({
  filters: {flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingVertical: 12},
  chip: {paddingHorizontal: 14, borderWidth: 1, borderColor: shades.accent, borderRadius: 15},
  chosen: {backgroundColor: shades.accent},
  chipText: {fontSize: 13, lineHeight: 28, color: shades.accentText},
  chosenText: {color: 'white'},
  list: {gap: 12, paddingHorizontal: 15, paddingBottom: 34},
});
