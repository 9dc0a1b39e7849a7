/*
 * Holds the synchronous changes of the app's shared state. Each reducer takes the state and an
 * action's fields, writes into the state and returns nothing, so the store has to hand it a draft
 * that may be changed. The effects reach these reducers by putting actions, and the action types
 * are derived from the signatures here: a changed second parameter changes what a sender must
 * pass.
 */
import type {AppModelState} from './state';
import type {
  AgreementArticle,
  ConversationEntry,
  DialogName,
  ImPartEntry,
  ImUserInfo,
  OemInfo,
  StudyIconPosition,
  UserInfo,
  UserStatus,
} from './types';

type State = AppModelState;
interface With<Payload> {
  payload: Payload;
}

const PARTNER_CODE = 'morvi';

/** Every action that changes the state, by its name after "app/". */
export const reducers = {
  // Replaces whole fields, one level deep. A `user` given here takes the place of the entire
  // record, and its `isQELTA` is taken as it comes, not worked out as in SET_USER_INFO.
  updateState: (state: State, {payload}: With<Partial<State>>) => void Object.assign(state, payload),

  LOGIN(state: State) {
    state.login = true;
  },
  LOGOUT(state: State) {
    state.login = false;
  },
  SET_USER_INFO(state: State, {payload}: With<UserInfo>) {
    // `isQELTA` stands after the spread and so overrules what the payload says: it follows from
    // `oem` alone.
    state.user = {...payload, isQELTA: payload.oem === PARTNER_CODE};
  },
  SET_OEM_INFO(state: State, {payload}: With<OemInfo>) {
    state.oem = payload;
  },
  modifyNickName(state: State, {nickName}: {nickName: string}) {
    state.user.nickname = nickName;
  },
  modifyMobile(state: State, {mobile}: {mobile: string}) {
    state.user.mobile = mobile;
  },
  modifyAvatar(state: State, {avatar}: {avatar: string}) {
    state.user.avatar = avatar;
  },

  CHECK_OLD_STUDY(state: State, {payload}: With<boolean>) {
    state.isOldStudy = payload;
  },
  SET_STUDY_PLAN_STATUS(
    state: State,
    {payload}: With<{studyPlanStatus: number; studyPlanAppendStatus: number; unAgreedArticleList?: AgreementArticle[]}>,
  ) {
    state.studyPlanStatus = payload.studyPlanStatus;
    state.studyPlanAppendStatus = payload.studyPlanAppendStatus;
    // An action without the list empties it, so articles from an earlier answer don't linger.
    state.unAgreedArticleList = payload.unAgreedArticleList ?? [];
  },
  SIGN_INFO(state: State, {payload}: With<AgreementArticle[]>) {
    state.signInfo = payload;
  },
  setStudyIconPosition(state: State, {payload}: With<StudyIconPosition | ''>) {
    state.studyIconPosition = payload;
  },

  showLoading(state: State) {
    state.loading = true;
  },
  hideLoading(state: State) {
    state.loading = false;
  },
  networkConnected(state: State) {
    state.hasNetwork = true;
  },
  networkDisconnected(state: State) {
    state.hasNetwork = false;
  },
  changeDarkMode(state: State, {darkMode}: {darkMode: boolean}) {
    state.isDarkMode = darkMode;
  },
  isAutoChangeDarkMode(state: State, {flag}: {flag: boolean}) {
    state.isAutoChangeDarkMode = flag;
  },
  setPush(state: State, {payload}: With<boolean>) {
    state.isOpenPush = payload;
  },

  // Adds at the end and doesn't look for duplicates: a dialog that asks twice stands in the list
  // twice until `checkDialog` writes it back without repeats when a dialog closes.
  pushDialog(state: State, {payload}: With<{name: DialogName}>) {
    state.nowShowDialogListName.push(payload.name);
  },
  setDialog(state: State, {payload}: With<DialogName[]>) {
    state.nowShowDialogListName = payload;
  },
  // Changes the named flags only. The flags of the other dialogs stay, which lets `checkDialog`
  // set one at a time.
  setDialogName(state: State, {payload}: With<Partial<Record<DialogName, boolean>>>) {
    Object.assign(state.showDialogObj, payload);
  },

  MODIFYSUBJECTID(state: State, {payload}: With<{subjectID: number}>) {
    state.subjectID = payload.subjectID;
  },
  MODIFY_ACCESS(state: State, {payload}: With<{access: number}>) {
    state.access = payload.access;
  },
  // What the action leaves out falls back to its default instead of keeping its last value:
  // {value: true} alone gives false and -1.
  toggleUpdateTikuDialog(
    state: State,
    {payload}: With<{value: boolean; tryItNowNoAction?: boolean; categoryIDFromStudy?: number}>,
  ) {
    state.isShowUpdateTikuDialog = payload.value;
    state.tryItNowNoAction = payload.tryItNowNoAction === true;
    state.categoryIDFromStudy = payload.categoryIDFromStudy ?? -1;
    // The title has an action of its own and may be set before the dialog opens, so only closing
    // erases it.
    if (!payload.value) state.updateTikuTitle = '';
  },
  setUpdateTikuTitleDialog(state: State, {payload}: With<string>) {
    state.updateTikuTitle = payload;
  },
  hideFree(state: State, {payload}: With<{value: boolean}>) {
    state.hideFree = payload.value;
  },
  canCancelLoginDialog(state: State, {payload}: With<{value: boolean}>) {
    state.canCancel = payload.value;
  },

  setConversationList(state: State, {payload}: With<ConversationEntry[]>) {
    state.conversationList = payload;
  },
  setUserStatusList(state: State, {payload}: With<UserStatus[]>) {
    state.userStatusList = payload;
  },
  // The payload is the row's index in the list, not an id. The list may have become shorter since
  // the tap; then there is no such row and nothing changes.
  setConversationItemUnreadCount(state: State, {payload}: With<number>) {
    const conversation = state.conversationList[payload];
    if (conversation) conversation.unreadCount = 0;
  },
  // The counts go by position: the first entry is the teachers' count, the second the students'
  // questions. A list with the single count 2 gives 2 and 0, so a part that is gone leaves no old
  // number.
  setImPartList(state: State, {payload}: With<{list?: ImPartEntry[]}>) {
    const list = payload.list ?? [];
    state.partList = list;
    state.teachersToDoCount = list[0]?.unReadNum ?? 0;
    state.studentsQuestions = list[1]?.unReadNum ?? 0;
  },
  resetImPartList(state: State) {
    state.partList = [];
    state.teachersToDoCount = 0;
    state.studentsQuestions = 0;
  },
  setImUserInfo(state: State, {payload: {isHeadMaster, IsTeacher, userStatus}}: With<ImUserInfo>) {
    state.imUserInfo = {isHeadMaster, IsTeacher, userStatus};
  },
  setImIcon(state: State, {payload}: With<boolean>) {
    state.hasImIcon = payload;
  },
  setUnreadNum(state: State, {payload}: With<number>) {
    state.unreadNum = payload;
  },
};
