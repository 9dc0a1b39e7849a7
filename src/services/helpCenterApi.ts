import {xhr} from '../utils/request/clients';
import {getList, post, postList, type Ids} from '../utils/request/service';

/** A subject of the help centre, or a question in it. */
export interface HelpEntry {
  id: number;
  title: string;
}

export const helpCenterApi = {
  getHelpMenu: getList<HelpEntry>(xhr, '/app/helpCenter/getHelpMenu'),
  /** By the menu's id. */
  getHelpQuestionList: postList<HelpEntry, Ids<'id'>>(xhr, '/app/helpCenter/getHelpQuestionList', ['id']),
  /** By the class's id; above 0 it has a film that shows how to begin. */
  getVideoId: post<{videoId: number} | undefined, Ids<'id'>>(xhr, '/app/helpCenter/getVideoId', ['id']),
  getHelpQuestion: post<unknown, Ids<'id'>>(xhr, '/app/helpCenter/getHelpQuestion', ['id']),
};
