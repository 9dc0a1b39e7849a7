/*
 * Pins the address, method and body of the requests that the school's service objects send, from
 * sign-in and user data to courses, lives, goods and messages. The table given to testRequests
 * maps the text of a request to the call that should produce it. Larger bodies are built once as
 * fixtures, and a row uses the same fixture for its key and its call, so the two can't drift
 * apart. JSON.stringify writes fields in the order in which they stand in a fixture, which makes
 * that order part of the expectation. Whoever changes a path or a key list changes the row with
 * it.
 */
import {testRequests} from '../testing/requests';
import {advertApi} from './advertApi';
import {appApi} from './appApi';
import {behaviorReportApi, type BehaviorRecord} from './behaviorReportApi';
import {classApi} from './classApi';
import {classLiveApi} from './classLiveApi';
import {commonApi} from './commonApi';
import {contractApi} from './contractApi';
import {courseApi} from './courseApi';
import {courseWareApi} from './courseWareApi';
import {debugLogApi} from './debugLogApi';
import {eduApi, type PlanEvaluateInfo} from './eduApi';
import {freeLessonApi} from './freeLessonApi';
import {goodsApi} from './goodsApi';
import {helpCenterApi} from './helpCenterApi';
import {homeApi, teacherApi, userOrderApi, windowPopApi} from './homeApi';
import {imMessageApi, imUserApi} from './imApi';
import {legacyLiveApi} from './legacyLiveApi';
import {legacyLoginApi} from './legacyLoginApi';
import {legacyUserApi} from './legacyUserApi';
import {liveApi} from './liveApi';
import {liveRecordApi} from './liveRecordApi';
import {liveTransitionApi} from './liveTransitionApi';
import {locationApi} from './locationApi';
import {loginApi} from './loginApi';
import {messageCenterApi} from './messageCenterApi';
import {migrationApi} from './migrationApi';
import {examInfoApi, infoApi} from './newsApi';
import {examNoticeApi, noticeApi} from './noticeApi';
import {popupApi} from './popupApi';
import {freeListApi, freeLiveApi, preLiveApi, publicLiveApi} from './publicLiveApi';
import {pushApi} from './pushApi';
import {studyCourseApi} from './studyCourseApi';
import {commonStudyPlanApi, studyPlanApi} from './studyPlanApi';
import {studyPlanExamApi} from './studyPlanExamApi';
import {studyRecordApi} from './studyRecordApi';
import {userApi} from './userApi';
import {waitSignApi} from './waitSignApi';

/**
 * The eight values all differ, so two fields that changed places would show in the expected text.
 * platform is left out here and added by the saveDeviceInfo row, once for the key and once for the
 * call. The text therefore starts with {"uuid":"u","systemVersion":"14" and ends with
 * "appVersion":"3","platform":1}. Moving a field here moves it in the expected body too.
 */
const device = {uuid: 'u', systemVersion: '14', phoneModel: 'P', brand: 'B', receiveType: 'r', regId: 'i', umengRegId: 'e', appVersion: '3'};
/**
 * The record has the fields that reportVisit fills in, in the same order, with the values of a
 * visitor: user_id 0 and is_login false. JSON keeps 0, false and "", so these fields must arrive
 * and not be left out as if they were unset. The title holds an ampersand on purpose of the row
 * below: unescaped, it would end the args parameter in the middle of the record.
 */
const behaviour: BehaviorRecord = {
  event_type: 'tab', user_id: 0, distinct_id: 'd', client_type: 'app', os: 'iOS', url_path: 'home/', title: 'A&B', view_time: 1,
  open_time_str: '', close_time_str: '', is_login: false, area_id: '', pl_id: '', area_item: '', params: '',
};
/**
 * The type annotation lets the compiler demand each required field of PlanEvaluateInfo. Numbers
 * and texts are mixed and must stay as they are: thisTab goes out as 2, while thisTabSon is the
 * single text "3,1" and not a list. The empty comments are values as well, so the body has
 * "thisComment":"" and not a gap. The row that uses this puts the object into a list.
 */
const evaluation: PlanEvaluateInfo = {
  thisTab: 2, thisTabSon: '3,1', thisComment: '', nextTab: '4', nextComment: '', teacherId: 6, star: 5, tabTeacher: '1', commentTeacher: '',
  examTypeId: 2, templateId: 1,
};
/**
 * Both getCourseListGroupBySubject requests share these fields, and each row sets its own leading
 * id before them. `as const` keeps the element type at 'live'; otherwise the array would be
 * inferred as string[]. The three fields with -1 are sent as they are, so the shared part of the
 * body reads
 * "courseTypeList":["live"],"examYear":-1,"isMustLearn":-1,"subjectID":-1,"classroomType":1.
 */
const choice = {courseTypeList: ['live' as const], examYear: -1, isMustLearn: -1, subjectID: -1, classroomType: 1};
/**
 * Serves both versions of the options request. The first sends it unchanged, as
 * {"classroomID":31,"classroomType":2}; the V2 row adds isMustLearn through a spread, which makes
 * a new object and leaves this one as it was for the other row.
 */
const options = {classroomID: 31, classroomType: 2};
/**
 * fkSub is 0 and still has to be in the body: a service that dropped falsy values would send one
 * field less than the row expects. commentContent and replyContent hold different letters, so a
 * mix-up of the two texts would show: "a" belongs to the first, "b" to the second.
 */
const reply = {targetUserID: 1, commentContent: 'a', replyContent: 'b', commentID: 2, device: 2, type: 4, fk: 31, fkSub: 0};
/**
 * The entry is keyed by the number 9, which JSON writes as the text "9". Its own answer field is
 * already JSON text, so it is encoded a second time within the body: ["A"] appears there as
 * "[\"A\"]". Passing a real array instead would change the body to "answer":["A"]. Both homework
 * report rows use this object.
 */
const answers = {exercises_id: 5, answer: {9: {is_right: true, answer: '["A"]'}}};

// Paths given to xhr gain /api/v1, while others such as /knew, /info or /form start at the site
// root. Query values are escaped: 'a&b' becomes a%26b and '1,2' becomes 1%2C2. A POST without
// values mostly shows {} as its body, but getRecentStudy shows none. The signPage row passes the
// classroom first and expects the template first, so the order is the service's. An object holds
// one entry per key: of two rows with the same text, the later would replace the earlier, and that
// row's call would not be run.
testRequests({
  'GET /api/v1/edu/class/31/getLiveList': () => classLiveApi.getLiveList(31),
  'GET /api/v1/edu/course/2101/courseWare': () => courseWareApi.courseWare({id: 2101}),
  'GET /api/v1/edu/course/21/getLiveRecordLessonList?isMustLearn=-1&classroomType=1&classroomID=31': () =>
    liveRecordApi.getLiveRecordLessonList({id: 21, isMustLearn: -1, classroomType: 1, classroomID: 31}),
  'GET /api/v1/live/getSubscribeSuccessInfo?id=7': () => publicLiveApi.getSubscribeSuccessInfo({id: 7}),
  'GET /api/v1/app/helpCenter/getHelpMenu': () => helpCenterApi.getHelpMenu(),
  'POST /api/v1/app/helpCenter/getHelpQuestionList {"id":3}': () => helpCenterApi.getHelpQuestionList({id: 3}),
  'POST /api/v1/app/helpCenter/getVideoId {"id":31}': () => helpCenterApi.getVideoId({id: 31}),

  'POST /api/v1/login/password {"username":"u","password":"p"}': () => loginApi.password({username: 'u', password: 'p'}),
  'POST /api/v1/login/codeLogin {"mobile":"1","code":"2"}': () => loginApi.codeLogin({mobile: '1', code: '2'}),
  'POST /api/v1/login/touristLogin {}': () => loginApi.touristLogin(),
  'GET /api/v1/login/isLogin': () => loginApi.isLogin(),
  'POST /api/v1/login/mLogout {}': () => loginApi.mLogout(),
  'POST /api/v1/login/sendCode {"mobile":"1"}': () => loginApi.sendCode({mobile: '1'}),
  'GET /api/v1/login/mobileIsBind?mobile=1': () => loginApi.mobileIsBind({mobile: '1'}),

  'GET /new/home/login/loginByWechatCode?code=c&appid=a': () => legacyLoginApi.wechatQuickLogin({code: 'c', appid: 'a'}),
  'POST /api/v1/login/flashLogin {"token":"t","platForm":2}': () => legacyLoginApi.flashLogin({token: 't', platForm: 2}),
  'FORM /api/v1/login/codeResetPassword mobile=1&code=2&newPassword=3': () =>
    legacyLoginApi.codeResetPassword({mobile: '1', code: '2', newPassword: '3'}),
  'FORM /new/home/login/sendCode mobile=1': () => legacyLoginApi.sendVerifyCode({mobile: '1'}),

  // Here the school answers with nothing, which is no record.
  'GET /api/v1/users/info': () => userApi.getUserInfo().catch(() => undefined),
  'POST /api/v1/users/info/field {"field":"nickname","value":"n"}': () => userApi.modifyUserField({field: 'nickname', value: 'n'}),
  'POST /api/v1/users/examType {"id":1}': () => userApi.setUserExamType({id: 1}),
  'GET /api/v1/distribute/examType': () => userApi.getOemExamTypeList(),
  'GET /api/v1/distribute/subject?examType=1': () => userApi.getDistributeSubject({examType: 1}),
  'GET /api/v1/users/studyResource': () => userApi.studyResource(),
  'GET /api/v1/users/myCourse?topId=0': () => userApi.getUserCourses({topId: 0}),
  'GET /api/v1/users/balance': () => userApi.getBalance(),
  'GET /api/v1/users/coupon/availabel?page=1&pageSize=100': () => userApi.getAvailabelCoupon({page: 1, pageSize: 100}),
  'POST /api/v1/users/bindMobile {"mobile":"1","code":"2"}': () => userApi.bindMobile({mobile: '1', code: '2'}),
  'GET /api/v1/users/infoDict': () => userApi.infoDict(),
  'GET /api/v1/activity/newComers/getNewComers': () => userApi.getNewComers(),
  'GET /api/v1/activity/newComers/checkNewComers': () => userApi.checkNewComers(),
  'GET /api/v1/app/noviceHelp/getList?page=1&size=100': () => userApi.getNoviceHelpList({page: 1, size: 100}),

  'POST /api/v1/users/checkMigrationClassroom {"id":29}': () => migrationApi.checkMigrationClassroom({id: 29}),
  'POST /api/v1/users/addMigrationCourse {"classroomId":29,"migrationId":35}': () =>
    migrationApi.addMigrationCourse({classroomId: 29, migrationId: 35}),
  'POST /api/v1/users/returnMigration {"classId":29,"migrationId":35}': () => migrationApi.returnMigration({classId: 29, migrationId: 35}),
  'GET /api/v1/marketing/popup/getPopup?classroom_id=31&plat=2': () => popupApi.getPopup({classroom_id: 31, plat: 2}),

  'GET /knew/home/user/getRecentStudy/p/1': () => legacyUserApi.getStudyRecord(),
  'POST /api/v1/users/studyCenter/studyRecord/getRecentStudy': () => legacyUserApi.getRecentStudy(),
  'GET /knew/home/user/mycourse?topId=0': () => legacyUserApi.getUserCourses(),
  'GET /knew/home/user/classroom?wap=1': () => legacyUserApi.getClassroomLists(),
  'FORM /api/v1/users/info/field field=sex&value=2': () => legacyUserApi.modifyUserField({field: 'sex', value: 2}),
  'GET /api/v1/article/get?id=484': () => legacyUserApi.articleRefund(),
  'GET /api/v1/article/get?id=486': () => legacyUserApi.articleInsuredPrice(),

  'GET /api/v1/app/getVersionInfo?versionCode=3.5.0': () => appApi.versionInfo({versionCode: '3.5.0'}),
  'GET /api/v1/app/latest?platform=0': () => appApi.getLastVersion({platform: 0}),
  'GET /api/v1/app/startAdvertising/getAdvertising': () => appApi.getAdvertising(),
  'POST /api/v1/app/startAdvertising/clickAdvertising {"id":1}': () => appApi.clickAdvertising({id: 1}),
  // The call passes one field more than the key contains. `other` must not reach the server, so
  // the body has to be built from the service's own list of names and not from the whole object;
  // otherwise it would end in "platform":1,"other":"not sent"}. The cast is there because the
  // compiler refuses an unknown field in an object literal that is passed directly. The brackets
  // make the key a computed one, so that the fixture can supply its text.
  [`POST /api/v1/app/device/saveDeviceInfo ${JSON.stringify({...device, platform: 1})}`]: () =>
    appApi.saveDeviceInfo({...device, platform: 1, other: 'not sent'} as typeof device & {platform: 1}),
  'POST /api/v1/app/device/getDeviceInfo {"uuid":"u"}': () => appApi.getDeviceInfo({uuid: 'u'}),
  'POST /api/v1/app/device/saveUserDevice {"id":1}': () => appApi.saveUserDevice({id: 1}),
  'POST /api/v1/app/successReceiveMessage {"id":1}': () => appApi.successReceiveMessage({id: 1}),
  'POST /api/v1/app/successReadMessage {"id":1}': () => appApi.successReadMessage({id: 1}),
  'GET /api/v1/app/getPushContent?pushID=1': () => appApi.getPushContent({pushID: 1}),
  'GET /api/v1/app/wechatInfo': () => appApi.getWechatInfo(),
  'GET /api/v1/videos/question/7': () => appApi.GetQuestionVideoInfo({id: 7}),
  'GET /api/v1/common/getAllDistrict': () => appApi.getAllDistrict(),
  'GET /api/v1/common/getAllUserIndustry': () => appApi.getAllUserIndustry(),
  'GET /api/v1/common/getMajor?keyword=a%26b': () => appApi.getMajor({keyword: 'a&b'}),

  'GET /api/v1/article/get?id=12': () => commonApi.get({id: 12}),
  'GET /api/v1/common/getTrainInfo': () => commonApi.getTrainInfo(),
  'POST /api/v1/app/log/save {"uuid":"u","msg":"m","appVersion":"3","time":"t"}': () => commonApi.saveErrorLog('u', 'm', '3', 't'),
  'POST /api/v1/users/saveLocation {"locationType":"ip","visitType":"login"}': () =>
    locationApi.saveLocation({locationType: 'ip', visitType: 'login'}),
  'POST /api/v1/common/saveDebugLog {"logList":[]}': () => debugLogApi.saveDebugLog({logList: []}),
  // A GET whose whole record travels as one query value. The order of the two steps matters: the
  // record first becomes JSON, then that text is escaped as a unit. So it begins with
  // args=%7B%22event_type%22, and the title A&B appears as A%26B inside the same value. Escaping
  // the fields before the JSON step would leave the quotes and braces bare. The address starts at
  // /record and has no /api/v1 before it.
  [`GET /record/v1/doAppRecord.gif?args=${encodeURIComponent(JSON.stringify(behaviour))}`]: () => behaviorReportApi.report(behaviour),

  'GET /api/v1/edu/studyPlan/getStudyPlanStatus': () => studyPlanApi.getStudyPlanStatus(),
  'GET /api/v1/edu/studyPlan/getStudyPhaseList': () => studyPlanApi.getStudyPhaseList(),
  'GET /api/v1/edu/studyPlan/getStudyPlanMonthCalendarInfo?month=2026-03': () => studyPlanApi.getStudyPlanMonthCalendarInfo({month: '2026-03'}),
  'GET /api/v1/edu/studyPlan/getStudyPlanDayCalendarInfo?day=2026-03-01': () => studyPlanApi.getStudyPlanDayCalendarInfo({day: '2026-03-01'}),
  'GET /api/v1/edu/studyPlan/getStudyTaskList?date=2026-03-01': () => studyPlanApi.getStudyTaskList({date: '2026-03-01'}),
  'GET /api/v1/edu/studyPlan/getWeekStudyPlanList?start=a&end=b&type=w': () => studyPlanApi.getWeekStudyPlanList({start: 'a', end: 'b', type: 'w'}),
  'GET /api/v1/edu/studyPlan/getStudySummary?endDate=a': () => studyPlanApi.getStudySummary({endDate: 'a'}),
  'GET /api/v1/edu/studyPlan/getCheckInConfirmMessage?id=1': () => studyPlanApi.getCheckInConfirmMessage({id: 1}),
  'POST /api/v1/edu/studyPlan/setStudyPlanTaskCheckStatus {"id":1,"isChecked":false}': () =>
    studyPlanApi.setStudyPlanTaskCheckStatus({id: 1, isChecked: false}),
  'POST /api/v1/edu/studyPlan/changeKnowledgeTeacher {"recordTeacherID":2,"id":1}': () =>
    studyPlanApi.changeKnowledgeTeacher({recordTeacherID: 2, id: 1}),
  'GET /api/v1/edu/studyPlan/getCheckRemind?resourceID=1&resourceType=3': () => studyPlanApi.getCheckRemind({resourceID: 1, resourceType: 3}),
  'POST /api/v1/edu/studyPlan/checkTaskByResource {"resourceID":1,"resourceType":3}': () =>
    studyPlanApi.checkTaskByResource({resourceID: 1, resourceType: 3}),
  'POST /api/v1/edu/studyPlan/dontRemindToday {}': () => studyPlanApi.dontRemindToday(),
  'GET /api/v1/edu/studyPlan/preparationExamSubject?type=1': () => studyPlanApi.preparationExamSubject({type: 1}),
  'GET /api/v1/edu/studyPlan/preparationExamInfo': () => studyPlanApi.preparationExamInfo(),
  'POST /api/v1/edu/studyPlan/submitStudentInfo {}': () => studyPlanApi.submitStudentInfo(),
  'POST /api/v1/edu/studyPlan/agreeUserAgreement {"articleID":1,"classroomID":2}': () =>
    studyPlanApi.agreeUserAgreement({articleID: 1, classroomID: 2}),
  'POST /api/v1/edu/studyPlan/openStudyPlan {}': () => studyPlanApi.openStudyPlan(),
  'GET /api/v1/homework/getHomeworkReportQuestions?homework_id=1': () => studyPlanApi.getHomeworkReportQuestions({homework_id: 1}),
  // The nested map has to pass through unchanged: the body is
  // {"exercises_id":5,"answer":{"9":{...}}}, with the entry under "9" still holding is_right and
  // its answer text. The key is computed from the fixture, which spares writing the doubly encoded
  // quotes by hand.
  [`POST /api/v1/homework/finishHomeworkReport ${JSON.stringify(answers)}`]: () => studyPlanApi.postFinishHomeworkReport(answers),
  // Takes the same body as the row above, so the address alone keeps the two keys apart. It also
  // shows that both services expect the answers in one shape: a field added to the fixture would
  // enter the expected body of both.
  [`POST /api/v1/homework/getHomeworkReportCourse ${JSON.stringify(answers)}`]: () => studyPlanApi.postGetHomeworkReportCourse(answers),
  'GET /api/v1/edu/studyPlan/getCommonStudyPlanStatus': () => commonStudyPlanApi.getCommonStudyPlanStatus(),

  'GET /api/v1/edu/knowledge/list?resourceID=1&type=1': () => eduApi.list({resourceID: 1, type: 1}),
  'GET /api/v1/edu/knowledge/detail?knowledgeID=1': () => eduApi.detail({knowledgeID: 1}),
  'POST /api/v1/edu/knowledge/changeTeacher {"knowledgeID":1,"recordTeacherID":2}': () =>
    eduApi.changeTeacher({knowledgeID: 1, recordTeacherID: 2}),
  'GET /api/v1/edu/evaluate/getKnowledgeListByLessonId?resourceId=1&resourceType=2': () =>
    eduApi.getLessonKnowledgePoints({resourceId: 1, resourceType: '2'}),
  'POST /api/v1/edu/evaluate/addEvaluate {"conditionId":1,"star":5,"type":2,"resourceId":3,"teacherId":4,"commentTeacher":"c","knowledgeList":[]}':
    () => eduApi.postAddEvaluate({conditionId: 1, star: 5, type: 2, resourceId: 3, teacherId: 4, commentTeacher: 'c', knowledgeList: []}),
  'GET /api/v1/edu/evaluate/getEvaluateAllList?resourceId=1&type=2&page=1&pageSize=20': () =>
    eduApi.getEvaluateAllList({resourceId: 1, type: '2', page: 1, pageSize: 20}),
  'GET /api/v1/edu/evaluate/getEvaluateContentList?page=1&pageSize=20': () => eduApi.getEvaluateContentList({page: 1, pageSize: 20}),
  'GET /api/v1/edu/evaluate/getToEvaluatePlanTemplateList': () => eduApi.getToEvaluatePlanTemplateList(),
  // The body is a JSON list at its top level, not an object with named fields, which is why the
  // key has square brackets of its own inside the template. The outer brackets only mark a
  // computed property name. One evaluation gives [{"thisTab":2,"thisTabSon":"3,1",...}]; sending
  // the bare object would lose the first and last character of that text.
  [`POST /api/v1/edu/evaluate/addPlanEvaluateInfo [${JSON.stringify(evaluation)}]`]: () => eduApi.postAddPlanEvaluateInfo([evaluation]),
  'POST /api/v1/edu/evaluate/getPlanEvaluateInfo {"templateIdList":[1]}': () => eduApi.getPlanEvaluateInfo({templateIdList: [1]}),
  'GET /api/v1/studyReport/remind': () => eduApi.getStudyReportRemind(),
  'GET /api/v1/studyReport/getCat': () => eduApi.getCat(),
  'GET /api/v1/studyReport/getUserReviewList?page=1&page_size=20&cat_id=3': () => eduApi.getUserReviewList({page: 1, page_size: 20, cat_id: 3}),
  'GET /api/v1/studyReport/getKnowledgeDetail?id=1': () => eduApi.getUserReviewDetail({id: 1}),
  'GET /api/v1/studyReport/getErrorQuestion?cat_id=3': () => eduApi.getErrorQuestion({cat_id: 3}),
  'GET /api/v1/users/remind/subscribeInfo': () => eduApi.getSubscribeInfo(),
  'POST /api/v1/users/remind/subscribe {"type":1,"wechat_remind_status":1,"robot_call_remind_status":2,"remind_time":0}': () =>
    eduApi.postRemindSubscribe({type: 1, wechat_remind_status: 1, robot_call_remind_status: 2, remind_time: 0}),

  'GET /api/v1/users/continueLearning': () => studyRecordApi.continueLearning(),
  'POST /api/v1/users/studyCenter/studyRecord/addRecord {"resourceID":1,"jumpParameters":"{}","studyType":3}': () =>
    studyRecordApi.addRecord({resourceID: 1, jumpParameters: '{}', studyType: 3}),
  'POST /api/v1/users/studyCenter/studyRecord/studyComplete {"id":1}': () => studyRecordApi.studyComplete({id: 1}),

  'GET /api/v1/edu/live/getLiveInfo?ID=1': () => liveApi.getLiveInfo({ID: 1}),
  'GET /api/v1/live/appEnterLiveRoom?id=1': () => liveApi.appEnterLiveRoom({id: 1}),
  'GET /api/v1/users/preLive?isAllLive=1': () => liveApi.getPrevueLive({isAllLive: 1}),
  'POST /api/v1/users/replayLive {"page":1,"pageSize":10,"sortCourse":0,"sortClassroom":0,"isAllLive":1}': () =>
    liveApi.getPlaybackLive({page: 1, pageSize: 10, sortCourse: 0, sortClassroom: 0, isAllLive: 1}),
  'GET /api/v1/users/getLiveIdAndClassIdByReplayLive': () => liveApi.getLiveIdAndClassIdByReplayLive(),
  'POST /api/v1/live/liveSubscribe {"id":1}': () => liveApi.liveSubscribe({id: 1}),
  'GET /new/api/live/getAccessToken?id=1': () => legacyLiveApi.getAccessToken({id: 1}),
  'GET /knew/home/user/live': () => legacyLiveApi.getUserLiveCourse(),
  'GET /api/v1/live/liveFile?liveId=1': () => legacyLiveApi.liveFile({liveId: 1}),
  'GET /api/v1/live/liveFileNotAccess?liveId=1': () => legacyLiveApi.liveFileNotAccess({liveId: 1}),

  'GET /api/v1/im/messageCenter/getConversationList?sysAccount=1': () => imMessageApi.getConversationList({sysAccount: 1}),
  'GET /api/v1/im/messageCenter/getPartList': () => imMessageApi.getPartList(),
  'GET /api/v1/im/imUser/getUserInfo': () => imUserApi.getUserInfo(),

  'GET /api/v1/edu/class/31/bulletin?page=1': () => classApi.getNewsList({id: 31, page: 1}),
  'GET /api/v1/edu/class/31/bulletinModal': () => classApi.getNewsDialog({id: 31}),
  'GET /api/v1/edu/class/31/classroomInfo': () => classApi.getClassroomInfo({id: 31}),
  'GET /api/v1/edu/class/31/learnInfo?isLiveAll=1': () => classApi.learnInfo({id: 31, isLiveAll: 1}),
  'GET /api/v1/edu/class/31/learnInfoV2?isLiveAll=1': () => classApi.learnInfoV2({id: 31, isLiveAll: 1}),
  'GET /api/v1/studyCourse/getCat': () => classApi.getCat(),
  'POST /api/v1/studyCourse/learnInfo {"exam_type_id":2,"subject_id":9239}': () => classApi.postLearnInfo({exam_type_id: 2, subject_id: 9239}),
  'GET /api/v1/edu/class/31/course': () => classApi.getMyCourseByClassId({id: 31}),
  'POST /api/v1/studyCourse/course {"exam_type_id":2,"subject_id":9239}': () =>
    classApi.postStudyCourseCourse({exam_type_id: 2, subject_id: 9239}),
  'GET /api/v1/edu/class/31/checkIsClose': () => classApi.checkIsClose({id: 31}),
  'GET /api/v1/edu/class/31/migrateList': () => classApi.migrateList({id: 31}),

  // An id may come from a link.
  'GET /knew/pc/classroom/checkAccess/classId/3%2F1': () => courseApi.checkClassAccess('3/1'),
  'GET /knew/pc/Course/getLessonListByCourseId/courseId/21': () => courseApi.getCourseInfo(21),
  'GET /api/v1/edu/bk/list?classroom_id=31': () => courseApi.getMakeupScheduleList(31),
  'GET /api/v1/studyCourse/bkList?exam_type_id=2&subject_id=9239': () => courseApi.getStudyCourseBkList(2, 9239),
  'POST /api/v1/edu/bk/commitBukeClick {"id":1}': () => courseApi.postMakeupScheduleCommitBukeClick(1),
  'POST /api/v1/studyCourse/allStudyClass {"exam_type":2,"subject_id":9239}': () => courseApi.postAllStudyClass(2, 9239),
  'GET /knew/pc/Course/getLessonInfo?courseId=21&lessonId=1': () => courseApi.getLessonInfo({courseId: 21, lessonId: 1}),
  'GET /api/v1/edu/course/1/courseWare': () => courseApi.getCourseWare(1),
  'GET /knew/pc/Classroom/getReplayLiveList/classroomId/31/?p=1&pageSize=10': () => courseApi.getClassLivePlayback(31),
  'FORM /api/home/adddiscuss content=a&device=2': () => courseApi.addDiscuss({content: 'a'}),

  // classroomID stands before the spread in the key, so the expected body begins with
  // {"classroomID":31,"courseTypeList":["live"]. Behind the spread it would come last and the text
  // would differ, although the data were the same. This is the request for the courses of one
  // classroom.
  [`POST /api/v1/edu/course/getCourseListGroupBySubject ${JSON.stringify({classroomID: 31, ...choice})}`]: () =>
    studyCourseApi.getCourseListGroupBySubject({classroomID: 31, ...choice}),
  // The counterpart under /studyCourse: it has the same last path segment and the same shared
  // fields, but exam_type_id 2 takes the place of classroomID. Note the spelling of that id, since
  // studyClassInfo just below sends exam_type instead.
  [`POST /api/v1/studyCourse/getCourseListGroupBySubject ${JSON.stringify({exam_type_id: 2, ...choice})}`]: () =>
    studyCourseApi.newGetCourseListGroupBySubject({exam_type_id: 2, ...choice}),
  'POST /api/v1/studyCourse/studyClassInfo {"exam_type":2,"subject_id":9239}': () =>
    studyCourseApi.postStudyClassInfo({exam_type: 2, subject_id: 9239}),
  // The fixture is the entire body here. isMustLearn belongs to the V2 request alone, so adding it
  // to the fixture would change what this row expects.
  [`POST /api/v1/edu/course/getCourseListGroupBySubjectOptions ${JSON.stringify(options)}`]: () =>
    studyCourseApi.getCourseListGroupBySubjectOptions(options),
  // isMustLearn follows the spread and so comes last:
  // {"classroomID":31,"classroomType":2,"isMustLearn":1}. The V2 at the end of the path and this
  // third field are what separate the row from the one before it.
  [`POST /api/v1/edu/course/getCourseListGroupBySubjectOptionsV2 ${JSON.stringify({...options, isMustLearn: 1})}`]: () =>
    studyCourseApi.getCourseListGroupBySubjectOptionsV2({...options, isMustLearn: 1}),

  'GET /api/v1/live/liveTransition?id=301': () => liveTransitionApi.liveTransition({id: 301}),
  'POST /api/v1/live/getLiveUrl {"id":5,"type":3}': () => liveTransitionApi.getLiveUrl({id: 5, type: 3}),

  'GET /api/v1/edu/contract/isVerified': () => contractApi.isVerified(),
  'GET /api/v1/edu/contract/verifyPage?currentClassroomID=31&currentTemplateID=4': () =>
    contractApi.verifyPage({currentClassroomID: 31, currentTemplateID: 4}),
  'GET /api/v1/edu/contract/signPage?currentTemplateID=4&currentClassroomID=31': () =>
    contractApi.signPage({currentClassroomID: 31, currentTemplateID: 4}),
  'GET /api/v1/edu/contract/viewPage?contractID=1': () => contractApi.viewPage({contractID: 1}),

  'GET /api/v1/edu/studyPlan/getPlacementExamMock': () => studyPlanExamApi.getPlacementExamMock(),
  'GET /api/v1/edu/studyPlan/getUnTestedPlacementExamMock': () => studyPlanExamApi.getUnTestedPlacementExamMock(),
  'POST /api/v1/edu/studyPlan/skipEntranceExamination {}': () => studyPlanExamApi.skipEntranceExamination(),
  'GET /api/v1/edu/studyPlan/getUnCheckTaskNum': () => studyPlanExamApi.getUnCheckTaskNum(),
  'GET /api/v1/edu/studyPlan/getUnCheckTask?startDate=2026-03-01': () => studyPlanExamApi.getUnCheckTask({startDate: '2026-03-01'}),
  'POST /api/v1/studyPlanCollect/BindWxInfoToPelimor {"code":"c"}': () => studyPlanExamApi.postBindWxInfoToPelimor({code: 'c'}),

  'GET /api/v1/orders/lesson/recommendList?categoryID=0&size=4': () => homeApi.recommendList({categoryID: 0, size: 4}),
  'GET /form/api/v1/web/form/task/list': () => homeApi.getMakeupScheduleList(),
  'POST /form/api/v1/web/form/task/setUserFormStatus {"form_id":1,"task_id":2,"is_write":1}': () =>
    homeApi.postSetUserFormStatus({form_id: 1, task_id: 2, is_write: 1}),
  'POST /api/v1/app/appMarket/evaluate {"latestTime":9}': () => homeApi.postAppMarketEvaluate({latestTime: 9}),
  'POST /api/v1/app/appMarket/evaluate {}': () => homeApi.postAppMarketEvaluateID(),
  'GET /api/v1/pop/recordWindowPopData?popId=1': () => homeApi.getRecordWindowPopData({popId: 1}),
  'GET /api/v1/ads/advert?position_ids=1%2C2&exam_id=2': () => advertApi.getAdvert({position_ids: '1,2', exam_id: 2}),
  'GET /api/v1/app/icon/getList?cat_id=2': () => advertApi.postHomeDiamondData({cat_id: 2}),
  'POST /api/v1/edu/course/getHasFreeLessonCourseListByPage {"examTypeID":2,"page":1,"pageSize":3}': () =>
    freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID: 2, page: 1, pageSize: 3}),
  'POST /api/v1/app/device/closePush {"uuid":"u"}': () => pushApi.closePush({uuid: 'u'}),
  'POST /api/v1/app/device/openPush {"uuid":"u"}': () => pushApi.openPush({uuid: 'u'}),

  'GET /api/v1/users/orders?orderStatus=1&page=1&pageSize=100': () => userOrderApi.getUserOrders({orderStatus: 1, page: 1, pageSize: 100}),
  'GET /api/v1/pop/getWindowPopInfo?categoryId=2&isExamReminder=-1': () => windowPopApi.getWindowPopInfo({categoryId: 2, isExamReminder: -1}),
  'GET /api/v1/edu/teacher/recommendedList': () => teacherApi.recommendedList(),
  'POST /api/v1/edu/notice/examTime {"id":2}': () => noticeApi.getExamTime({id: 2}),
  'GET /api/v1/edu/notice/list?id=2': () => noticeApi.getNoticeList({id: 2}),
  'GET /api/v1/edu/notice/examIntroduce?id=2': () => examNoticeApi.examIntroduce({id: 2}),
  'GET /api/v1/edu/notice/examTimeAll?examIds=2%2C3': () => examNoticeApi.examTimeAll({examIds: '2,3'}),
  'GET /info/api/wapColumnsList?column_id=2': () => infoApi.wapColumnsList({column_id: 2}),
  'GET /info/api/wapIndexNewList?type=2': () => infoApi.wapIndexNewList({type: 2}),
  'GET /api/v1/live/public/mySubscribe?page=1&size=6': () => examInfoApi.mySubscribe({page: 1, size: 6}),
  'GET /api/v1/edu/exam/hotNews?examType=2': () => examInfoApi.hotNews({examType: 2}),
  'GET /api/v1/live/public/freeLive?examId=2&size=9': () => freeLiveApi.freeLive({examId: 2, size: 9}),
  'POST /api/v1/live/public/freeList {"strTime":"","endTime":"","examId":2,"pageSize":6,"page":1,"timeType":3}': () =>
    freeListApi.freeList({strTime: '', endTime: '', examId: 2, pageSize: 6, page: 1, timeType: 3}),
  'GET /api/v1/live/newHotPreLive': () => preLiveApi.newHotPreLive(),
  'GET /api/v1/live/newHotPreLiveByPage?examTypeID=2&page=1&pageSize=3': () => preLiveApi.newHotPreLiveByPage({examTypeID: 2, page: 1, pageSize: 3}),
  'POST /api/v1/agreement/getUserWaiteSign {}': () => waitSignApi.getUserWaiteSign(),
  'POST /api/v1/agreement/getWaiteSign {"userId":1}': () => waitSignApi.getWaiteSign({userId: 1}),
  'POST /api/v1/agreement/getInfoByRecord {"recordId":9}': () => waitSignApi.getInfoByRecord({recordId: 9}),
  'GET /api/v1/edu/contract/verifyPage?currentClassroomID=31&currentTemplateID=4&recordId=9&objectId=5': () =>
    waitSignApi.verifyPage({sence: 3, objectId: 5, recordId: 9, currentClassroomID: 31, currentTemplateID: 4}),
  'POST /api/v1/edu/contract/signSpecialPage {"objectId":5,"recordId":9}': () => waitSignApi.signSpecialPage({objectId: 5, recordId: 9}),

  'GET /api/v1/orders/packages/1/info': () => goodsApi.getPackagesByID({id: 1}),
  'GET /api/v1/orders/product/501/info': () => goodsApi.getProductInfoById({id: 501}),
  'POST /api/v1/orders/goods/discountActivity {"goodsIDList":[501]}': () => goodsApi.discountActivity({goodsIDList: [501]}),
  'GET /api/v1/orders/product/1/coupon': () => goodsApi.coupon({id: 1}),
  'POST /api/v1/orders/goods/couponReceive {"id":1}': () => goodsApi.receiveGoodsCouponActivity({id: 1}),
  'POST /api/v1/orders/product/list {"examId":2,"productType":1,"page":1,"pageSize":2000}': () =>
    goodsApi.productLlist({examId: 2, productType: 1, page: 1, pageSize: 2000}),
  'POST /api/v1/orders/product/goodLesson {"id":0,"pageSize":999}': () => goodsApi.goodLesson({id: 0, pageSize: 999}),
  'POST /api/v1/orders/product/goodLessons {"id":2,"pageSize":2}': () => goodsApi.goodDayLesson({id: 2, pageSize: 2}),
  'POST /api/v1/orders/packages/list {"categoryID":2,"page":1,"pageSize":999}': () => goodsApi.list({categoryID: 2, page: 1, pageSize: 999}),
  'POST /api/v1/orders/goods/courseList {"goodsIDList":[501],"productID":1}': () => goodsApi.courseList({goodsIDList: [501], productID: 1}),
  'POST /api/v1/edu/course/comment {"courseId":1}': () => goodsApi.courseCommentList({courseId: 1}),

  'GET /api/v1/message/center/unreadMsgNum': () => messageCenterApi.unreadMsgNum(),
  'POST /api/v1/message/center/systemMsgs {"page":1,"pageSize":4}': () => messageCenterApi.systemMsgs({page: 1, pageSize: 4}),
  'POST /api/v1/message/center/readOneSysMsg {"id":1}': () => messageCenterApi.readOneSysMsg({id: 1}),
  'POST /api/v1/message/center/readAllMsg {"messageType":2}': () => messageCenterApi.readAllMsg({messageType: 2}),
  'POST /api/v1/message/center/interactiveMsgs {"page":1,"pageSize":4}': () => messageCenterApi.interactiveMsgs({page: 1, pageSize: 4}),
  // The expected body keeps the fixture's order, from targetUserID to fkSub, and ends in
  // "type":4,"fk":31,"fkSub":0}. The next row answers a class question with just content and
  // answerID, so the two replies share neither address nor field names.
  [`POST /api/v1/message/center/replyComment ${JSON.stringify(reply)}`]: () => messageCenterApi.replyComment(reply),
  'POST /api/v1/message/center/replyClassQA {"content":"a","answerID":1}': () => messageCenterApi.replyClassQA({content: 'a', answerID: 1}),
  'GET /api/v1/message/center/reportErrorInfo?id=1': () => messageCenterApi.reportErrorInfo({id: 1}),
});
