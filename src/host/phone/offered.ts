import type {AMapLocation} from '../AMapLocation';
import type {AppSet} from '../AppSet';
import type {DownloadApk} from '../DownloadApk';
import type {ImShow} from '../ImShow';
import type {LiveShow} from '../LiveShow';
import type {PermissionsRequestTool} from '../PermissionsRequestTool';
import type {RNInAppPurchaseModule} from '../RNInAppPurchaseModule';
import type * as services from '../services';
import type {StudyPlan} from '../StudyPlan';
import type {Upgrade} from '../Upgrade';
import type * as webPages from '../webPages';
import type {WeChat} from '../WeChat';

type HostModules = typeof services &
  typeof webPages & {
    AMapLocation: typeof AMapLocation;
    AppSet: typeof AppSet;
    DownloadApk: typeof DownloadApk;
    ImShow: typeof ImShow;
    LiveShow: typeof LiveShow;
    PermissionsRequestTool: typeof PermissionsRequestTool;
    RNInAppPurchaseModule: typeof RNInAppPurchaseModule;
    StudyPlan: typeof StudyPlan;
    Upgrade: typeof Upgrade;
    WeChat: typeof WeChat;
    /** The system's own question for a permission. */
    PermissionsAndroid: {request?: (permission: string, reason: object) => string};
    // Emitters without operations.
    OpenRNPage: object;
    WebViewGoBackEvent: object;
  };

/** An operation of the host, which may answer at once here. */
type Played<Module> = {
  [Operation in keyof Module]?: NonNullable<Module[Operation]> extends (...args: infer Args) => infer Answer
    ? (...args: Args) => Answer | Awaited<Answer> | Promise<void>
    : never;
};

/** What a stand-in phone offers of the host's modules. */
export type Offered = {[Name in keyof HostModules]?: Played<HostModules[Name]>};
