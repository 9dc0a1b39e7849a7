/*
 * A bottom sheet in which one of a product's goods, or several, are chosen and ordered. The choice
 * is one state value: each tap sends it through a function of choice.ts and stores the result,
 * from which marks, picture and prices are drawn. Confirming doesn't order at once; it puts the
 * goods into a ref and closes the sheet. Once the sheet is hidden, that ref decides between
 * opening the order and giving the choice back to the page.
 */
import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import type {AttributeValue, GoodsAttribute, GoodsEntry} from '../../../services/goodsRecords';
import {Toast} from '../../../utils/Toast';
import {BottomPanel} from '../detail/BottomPanel';
import {orderGoods} from '../orderPaths';
import {chosenGoods, chosenValues, openAttribute, startChoice, tapAll, tapValue, type Offer} from './choice';
import {pricesOf} from './prices';

export interface ManyGoodsSelectDialogHandle {
  /**
   * Opens the sheet. A complete choice from last time stays; an incomplete one starts again from
   * goodIds.
   */
  showWithInitGood: () => void;
}
interface Props {
  offer: Offer;
  /** What was chosen last, else the goods that the page opened with. */
  goodIds: readonly number[];
  /**
   * Names the goods handed to dismiss when the sheet closes with an attribute still open.
   */
  checkedGoodId: number;
  /**
   * Stands in when the first goods of the choice has no picture, or when there are no such goods.
   */
  productPic: string;
  /** Gets the chosen goods when the sheet has closed without an order. */
  dismiss: (goods: readonly GoodsEntry[]) => void;
  ref: Ref<ManyGoodsSelectDialogHandle>;
}

/** Which of a product's goods it shall be: a value of each attribute, the price that follows, and the order. */
export function ManyGoodsSelectDialog({offer, goodIds, checkedGoodId, productPic, dismiss, ref}: Props) {
  const styles = useStyles();
  const [isVisible, setVisible] = useState(false);
  // The initialiser runs at mounting only. A later offer or goodIds doesn't touch the choice until
  // the sheet is shown with an attribute open.
  const [choice, setChoice] = useState(() => startChoice(offer, goodIds));
  // Not empty means that the sheet is closing for an order. A ref fits because the handlers must
  // read the new value at once, and nothing drawn depends on it.
  const ordered = useRef<readonly GoodsEntry[]>([]);
  const open = openAttribute(offer, choice.marks);

  // Without a dependency list the handle is renewed after each render, so it sees the current
  // offer, goodIds and open attribute.
  useImperativeHandle(ref, () => ({
    showWithInitGood() {
      // It is closing for an order, which opens once it has gone.
      if (ordered.current.length) return;
      if (open) setChoice(startChoice(offer, goodIds));
      setVisible(true);
    },
  }));

  const commit = () => {
    if (open) return Toast.show({text: `请选择${open.name}`});
    // This can be empty though each attribute has a choice, because some combinations match no
    // goods exactly.
    const goods = chosenGoods(offer, choice.marks);
    if (!goods.length) return Toast.show({text: '未选择商品'});
    // Must be set before the sheet hides: afterHide would otherwise take the closing for a
    // dismissal.
    ordered.current = goods;
    setVisible(false);
  };
  const afterHide = () => {
    const order = ordered.current;
    // Emptied before anything else happens, or showWithInitGood would go on refusing to open the
    // sheet.
    ordered.current = [];
    if (order.length) void orderGoods(order.map(({id}) => id));
    else dismiss(open ? offer.goods.filter(({id}) => id === checkedGoodId) : chosenGoods(offer, choice.marks));
  };

  const {sale, usual} = pricesOf(offer, choice);
  return (
    <BottomPanel visible={isVisible} title="选择课程" onClose={() => setVisible(false)} onHidden={afterHide} foot={<WideButton label="确定" onPress={commit} />}>
      <View style={styles.head}>
        <Image source={{uri: choice.goods[0]?.picture || productPic}} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.sale}>{`¥${sale}`}</Text>
          <Text style={styles.usual}>{`¥${usual}`}</Text>
          <Text numberOfLines={2} style={styles.chosen}>
            {`已选：${chosenValues(offer, choice.marks).map(({name}) => `${name};`).join('')}`}
          </Text>
        </View>
      </View>
      {offer.attributes.map((attribute) => (
        <Attribute
          key={attribute.id}
          attribute={attribute}
          markOf={({id}) => choice.marks[id] ?? -1}
          onTap={(id) => setChoice(tapValue(offer, choice, attribute, id))}
          onAll={() => setChoice(tapAll(offer, choice, attribute))}
        />
      ))}
    </BottomPanel>
  );
}

interface AttributeProps {
  attribute: GoodsAttribute;
  /**
   * The mark drives both look and behaviour: 1 is checked, 0 is free, and -1 can't be pressed.
   */
  markOf: (value: AttributeValue) => -1 | 0 | 1;
  onTap: (id: number) => void;
  onAll: () => void;
}

/**
 * A chosen value stays pressable even among radios, since a second tap gives it back. "全选" appears
 * only where several values may be chosen.
 */
function Attribute({attribute: {name, multipleChoice, values}, markOf, onTap, onAll}: AttributeProps) {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.name}>{name}</Text>
        {Boolean(multipleChoice) && (
          <Touchable onPress={onAll}>
            <Text style={styles.all}>全选</Text>
          </Touchable>
        )}
      </View>
      <View role={multipleChoice ? 'group' : 'radiogroup'} aria-label={name} style={styles.values}>
        {values.map((value) => {
          const mark = markOf(value);
          return (
            <Touchable
              key={value.id}
              role={multipleChoice ? 'checkbox' : 'radio'}
              aria-checked={mark === 1}
              disabled={mark === -1}
              style={[styles.value, mark === 1 && styles.selected, mark === -1 && styles.missing]}
              onPress={() => onTap(value.id)}
            >
              <Text style={[styles.valueText, mark === 1 && styles.selectedText, mark === -1 && styles.missingText]}>{value.name}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Each value carries a transparent border from the start, so selecting it changes colours but not
 * its size, and the row doesn't shift.
 */
const useStyles = createStyles({
  head: {flexDirection: 'row', gap: 12},
  picture: {width: 135, height: 80, borderRadius: 8, backgroundColor: shades.line},
  facts: {flex: 1},
  sale: {fontSize: 20, lineHeight: 26, fontWeight: '600', color: shades.wrong},
  usual: {fontSize: 12, lineHeight: 17, textDecorationLine: 'line-through', color: shades.quietText},
  chosen: {marginTop: 2, fontSize: 12, lineHeight: 17, color: shades.softText},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 36},
  name: {fontSize: 15, fontWeight: '500', color: shades.text},
  all: {padding: 8, fontSize: 13, color: shades.accentText},
  values: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  value: {paddingHorizontal: 16, paddingVertical: 7, borderWidth: 1, borderColor: 'transparent', borderRadius: 16, backgroundColor: shades.inset},
  selected: {borderColor: shades.wrong, backgroundColor: shade('#FFF4F2', '#4A3330')},
  missing: {borderStyle: 'dashed', borderColor: shades.border, backgroundColor: 'transparent'},
  valueText: {fontSize: 13, lineHeight: 18, color: shades.text},
  selectedText: {color: shades.wrong},
  missingText: {color: shade('#B7B7B7', '#6A6A6A')},
});
