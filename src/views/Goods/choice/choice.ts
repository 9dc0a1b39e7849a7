import type {AttributeValue, GoodsAttribute, GoodsEntry} from '../../../services/goodsRecords';

/** What a product offers: its attributes, and the goods that some of their combinations are. */
export interface Offer {
  attributes: readonly GoodsAttribute[];
  goods: readonly GoodsEntry[];
}

/** -1 no goods has it with the rest of the choice, 0 can be chosen, 1 is chosen; by the id of a value. */
export type Marks = Readonly<Record<number, -1 | 0 | 1>>;
export interface Choice {
  marks: Marks;
  /** The goods that the choice points at so far. */
  goods: readonly GoodsEntry[];
}

const valuesOf = ({attributes}: Offer): AttributeValue[] => attributes.flatMap(({values}) => values);
const isChosen =
  (marks: Marks) =>
  ({id}: AttributeValue): boolean =>
    marks[id] === 1;
const hasAll = ({values}: GoodsEntry, ids: readonly number[]) => ids.every((id) => values.some((value) => value.id === id));
const idsOf = (values: readonly AttributeValue[]) => values.map(({id}) => id);
const unique = <Item>(list: readonly Item[]): Item[] => [...new Set(list)];

export const chosenValues = (offer: Offer, marks: Marks): AttributeValue[] => valuesOf(offer).filter(isChosen(marks));

/** The first attribute without a choice; nothing once the choice is complete. */
export const openAttribute = ({attributes}: Offer, marks: Marks): GoodsAttribute | undefined =>
  attributes.find(({values}) => !values.some(isChosen(marks)));

/** One set of values for each choice in an attribute that takes several; else the one that was chosen. */
function chosenSets({attributes}: Offer, marks: Marks): number[][] {
  const chosen = (isMultiple: boolean) =>
    attributes.filter(({multipleChoice}) => Boolean(multipleChoice) === isMultiple).flatMap(({values}) => idsOf(values.filter(isChosen(marks))));
  const single = chosen(false);
  const several = chosen(true);
  return several.length ? several.map((id) => [...single, id]) : [single];
}

/** The goods that a complete choice means, in the order of the choice. */
export function chosenGoods(offer: Offer, marks: Marks): GoodsEntry[] {
  if (openAttribute(offer, marks)) return [];
  const found = chosenSets(offer, marks).map((ids) => offer.goods.find((goods) => goods.values.length === ids.length && hasAll(goods, ids)));
  return unique(found.filter((goods) => goods !== undefined));
}

const goodsWithin = (offer: Offer, marks: Marks): GoodsEntry[] =>
  unique(chosenSets(offer, marks).flatMap((ids) => offer.goods.filter((goods) => hasAll(goods, ids))));

/** Begins with these goods; what differs from one of them in a single step can be chosen. */
export function startChoice(offer: Offer, goodsIds: readonly number[]): Choice {
  const start = offer.goods.filter(({id}) => goodsIds.includes(id));
  const several = new Set(offer.attributes.filter(({multipleChoice}) => multipleChoice).flatMap(({values}) => idsOf(values)));
  const chosen = new Set(start.flatMap(({values}) => idsOf(values)));

  const near = new Set<number>();
  for (const other of offer.goods.filter((goods) => !start.includes(goods))) {
    for (const goods of start) {
      const [first, second, third] = idsOf(other.values).filter((id) => !hasAll(goods, [id]));
      if (first === undefined || third !== undefined) continue;
      if (second === undefined) near.add(first);
      else if (several.has(first)) near.add(second);
      else if (several.has(second)) near.add(first);
    }
  }
  return {marks: markAll(offer, (id) => (chosen.has(id) ? 1 : start.length && near.has(id) ? 0 : -1)), goods: start};
}

const markAll = (offer: Offer, mark: (id: number) => -1 | 0 | 1): Marks =>
  Object.fromEntries(valuesOf(offer).map(({id}) => [id, mark(id)]));

/** A tap on a value. */
export function tapValue(offer: Offer, {marks}: Choice, attribute: GoodsAttribute, id: number): Choice {
  const wasChosen = marks[id] === 1;
  if (attribute.multipleChoice) {
    const next: Marks = {...marks, [id]: wasChosen ? 0 : 1};
    return {marks: next, goods: goodsWithin(offer, next)};
  }

  const single = offer.attributes.filter(({multipleChoice}) => !multipleChoice);
  let next: Record<number, -1 | 0 | 1> = {...marks, [id]: 0};
  if (!wasChosen) {
    const kept = new Set(single.filter((each) => each !== attribute).flatMap(({values}) => idsOf(values)));
    next = {...markAll(offer, (each) => (kept.has(each) ? (marks[each] ?? -1) : -1)), [id]: 1};
  }
  const chosen = unique(single.flatMap(({values}) => idsOf(values.filter(isChosen(next)))));

  const reachable = new Set<number>();
  for (const goods of offer.goods) {
    if (hasAll(goods, chosen)) goods.values.forEach((value) => reachable.add(value.id));
    else {
      for (const {values} of single) {
        const taken = values.find(isChosen(next));
        if (!taken) continue;
        const rest = chosen.filter((each) => each !== taken.id);
        for (const other of values) if (other !== taken && hasAll(goods, [...rest, other.id])) reachable.add(other.id);
      }
    }
  }
  return {
    marks: markAll(offer, (each) => (next[each] === 1 ? 1 : reachable.has(each) ? 0 : -1)),
    goods: offer.goods.filter((goods) => hasAll(goods, chosen)),
  };
}

/** "全选": chooses all that can be chosen, or clears them when all are. */
export function tapAll(offer: Offer, {marks}: Choice, {values}: GoodsAttribute): Choice {
  const mark = values.some(({id}) => marks[id] === 0) ? 1 : 0;
  const next: Marks = {...marks, ...Object.fromEntries(values.filter(({id}) => marks[id] !== -1).map(({id}) => [id, mark]))};
  return {marks: next, goods: goodsWithin(offer, next)};
}
