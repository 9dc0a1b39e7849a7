import {hostModule} from './hostModule';

/** The host's live rooms and replays. */
export const LiveShow = hostModule<{
  LiveShow(request: object): Promise<void>;
  LiveCCShow(room: object): Promise<void>;
  LivebaijiayunShow(room: object): Promise<void>;
}>('LiveShow');
