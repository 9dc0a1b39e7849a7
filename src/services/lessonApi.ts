import {xhr} from '../utils/request/clients';

export const lessonApi = {
  /** Records that a link was shared; `port` is the card's title. */
  shareCreate: (url: string, port: string) =>
    xhr<unknown>({method: 'post', url: '/marketing/urlShare/create', data: {url, port}}),
};
