/** A sum in yuan, as number or decimal text. */
export type Amount = number | string;

/** A product in a list: several goods, one for each combination of its attributes. */
export interface ProductListItem {
  /** The package, among packages. */
  id: number;
  name: string;
  /** A line that sells it. */
  feature: string;
  teacherList?: {faceUrl: string; teacherName: string}[];
  /** Buyers. */
  saleNum: number;
  /** What it would cost, and what it costs. */
  price: Amount;
  salePrice: Amount;
  goodsNum: number;
  /** The goods that its page opens with. */
  checkedGoods: number;
  hasDiscount: boolean;
  hasCoupon: boolean;
  /** 1 a system class, 2 question bank and books, 3 a study package. */
  productType: number;
}

export interface AttributeValue {
  id: number;
  name: string;
}
export interface GoodsAttribute {
  id: number;
  name: string;
  /** 1: several values can be chosen. */
  multipleChoice: number;
  values: AttributeValue[];
}
export interface GoodsEntry {
  id: number;
  price: Amount;
  salePrice: Amount;
  picture: string;
  /** One of each attribute. */
  values: AttributeValue[];
  /** Inside a package. */
  name?: string;
  buyNumber?: number;
}
export interface ProductDetail {
  info: {
    name: string;
    feature: string;
    desc: string;
    /** HTML. */
    about: string;
    picture: string[];
    headVideoUrl: string;
    detailVideoUrl: string;
    minSalePrice: Amount;
    maxSalePrice: Amount;
    buyNumber: number;
  };
  attributes: GoodsAttribute[];
  goods: GoodsEntry[];
}

/** A discount for a limited time. */
export interface DiscountActivity {
  activityStartTime?: string;
  activityEndTime?: string;
  discountPrice: Amount;
  salePrice: Amount;
}
export interface GoodsCoupon {
  id: number;
  name: string;
  description: string;
  /** 1 takes `cheapValue` off an order of `cheapCondition`, 2 off any order; 3 leaves that percentage to pay. */
  cheapType: number;
  cheapCondition: Amount;
  cheapValue: Amount;
  availableStartTime: string;
  availableEndTime: string;
  /** 1: the student has taken it. */
  receiverStatus: number;
}

export interface TimetableCourse {
  id: number;
  title: string;
  picture: string;
  lessonNum: number;
  studentNum: number;
  likeNum: number;
  lessonList?: {id: number; title: string; number: number; videoDuration: number; learnUserNumber: number}[];
}
export interface ProductComment {
  headImg: string;
  nickname: string;
  createdAt: string;
  content: string;
}

export interface PackageInfo {
  id: number;
  name: string;
  description: string;
  /** Before and after the package's reduction. */
  originPrice: Amount;
  price: Amount;
  goods: GoodsEntry[];
}
