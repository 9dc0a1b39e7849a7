/*
 * Keeps a day and a night version of each icon and hands a component the one that suits the
 * current mode. The hook reads the mode once per render and returns a lookup, so a component can
 * ask for several pictures by name without calling a hook for each.
 */
import {useDarkMode} from '../../../hooks/useDarkMode';

/**
 * The order within a pair matters: index 0 is for day, 1 for night. The satisfies check tests the
 * pairs yet keeps the exact keys for the type below, and the paths stay literal because the
 * bundler resolves require at build time.
 */
const pictures = {
  exchange: [require('../image/exchange.png') as number, require('../image/exchangeDark.png') as number],
  coupon: [require('../image/coupon.png') as number, require('../image/couponDark.png') as number],
  order: [require('../image/order.png') as number, require('../image/orderDark.png') as number],
  scan: [require('../image/scan.png') as number, require('../image/scanDark.png') as number],
  feedback: [require('../image/feedback.png') as number, require('../image/feedbackDark.png') as number],
  recent: [require('../image/recent.png') as number, require('../image/recentDark.png') as number],
  download: [require('../image/download.png') as number, require('../image/downloadDark.png') as number],
  setting: [require('../image/setting.png') as number, require('../image/settingDark.png') as number],
  rowDownload: [require('../image/rowDownload.png') as number, require('../image/rowDownloadDark.png') as number],
  rowWallet: [require('../image/rowWallet.png') as number, require('../image/rowWalletDark.png') as number],
  rowAgreement: [require('../image/rowAgreement.png') as number, require('../image/rowAgreementDark.png') as number],
  rowAddress: [require('../image/rowAddress.png') as number, require('../image/rowAddressDark.png') as number],
  rowService: [require('../image/rowService.png') as number, require('../image/rowServiceDark.png') as number],
  rowReview: [require('../image/rowReview.png') as number, require('../image/rowReviewDark.png') as number],
  rowSetting: [require('../image/rowSetting.png') as number, require('../image/rowSettingDark.png') as number],
} satisfies Record<string, [day: number, night: number]>;
export type MePicture = keyof typeof pictures;

/** The pictures of "我的" for the mode that the app is in. */
export function useMePictures(): (name: MePicture) => number {
  const isDark = useDarkMode();
  // In dark mode 'scan' gives scanDark.png, otherwise scan.png.
  return (name) => pictures[name][isDark ? 1 : 0]!;
}
