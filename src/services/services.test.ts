import {testRequests} from '../testing/requests';
import {appApi} from './appApi';
import {behaviorReportApi, type BehaviorRecord} from './behaviorReportApi';
import {commonApi} from './commonApi';
import {debugLogApi} from './debugLogApi';
import {eduApi} from './eduApi';
import {imMessageApi, imUserApi} from './imApi';
import {legacyLiveApi} from './legacyLiveApi';
import {legacyLoginApi} from './legacyLoginApi';
import {legacyUserApi} from './legacyUserApi';
import {liveApi} from './liveApi';
import {locationApi} from './locationApi';
import {loginApi} from './loginApi';
import {commonStudyPlanApi, studyPlanApi} from './studyPlanApi';
import {studyRecordApi} from './studyRecordApi';
import {userApi} from './userApi';

const device = {uuid: 'u', systemVersion: '14', phoneModel: 'P', brand: 'B', receiveType: 'r', regId: 'i', umengRegId: 'e', appVersion: '3'};
const behaviour: BehaviorRecord = {
  event_type: 'tab', user_id: 0, distinct_id: 'd', client_type: 'app', os: 'iOS', url_path: 'home/', title: 'A&B', view_time: 1,
  open_time_str: '', close_time_str: '', is_login: false, area_id: '', pl_id: '', area_item: '', params: '',
};
const answers = {exercises_id: 5, answer: {9: {is_right: true, answer: '["A"]'}}};

testRequests({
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

  'GET /api/v1/users/info': () => userApi.getUserInfo(),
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
  [`POST /api/v1/homework/finishHomeworkReport ${JSON.stringify(answers)}`]: () => studyPlanApi.postFinishHomeworkReport(answers),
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
  'POST /api/v1/edu/evaluate/addPlanEvaluateInfo [{"star":5}]': () => eduApi.postAddPlanEvaluateInfo([{star: 5}]),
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
});
