/** Written by `npm run number-fields` from the types of the services. */
export const numberFields = new Set(
  `
  CommentType Fk ID access accountWorkYears activityType actualCount answerCount answerID answerTime answerType
  answeredQuestion appendStatus area_item articleID averageScore bind_status buyNumber cache catId cat_id
  categoryID categoryId chapterType cheapCondition cheapType cheapValue checked checkedGoods checkedNum cityID
  classType classroomID classroomId classroomType clockInNum collectQuestion column_id commentID commentType
  companyTypeID conditionId contractID contractNum count countQuestion courseID courseId courseNum
  course_cat_id course_duration course_id curIdx currentClassroomID currentExamType currentTemplateID
  currentTime current_exam_type date_type dayOffStudyTime defeatRate device disabled dislike_nums display
  districtID districtId doneNum doneQuestion educationLevelID errorQuestion errorQuestionNum evaluateStatus
  examID examId examMockID examTempID examType examTypeID examTypeId examYear exam_id exercises_id expiryDay
  fileSize filterTagId finishQuestion finishedExamMockNum finishedQuestionNum fk fkSub fkSub2 flag form_id
  form_type friendId fromUserId from_type goodsId goodsNum gotStatus hasDone hasFile hasFinished height
  hitUserNum homeworkType homework_accuracy homework_id id importance intMsgNum isAchieved isAllLive
  isBlockMessage isChecked isCorrect isDone isEnd isEvaluate isExamReminder isFinish isHidden isLiveAll
  isMustLearn isNew isNewVersion isRead isRemind isShow isShowAnswer isSprintOpen isSubmit isSubscribe
  isSubscribeNotRemind isTeacher isTop isTrue is_activate is_close is_native_page is_record is_subscribe
  is_verified is_vip is_write jobRankID jumpID jump_type knowledgeID knowledgeId lastLessonID lastPosition
  lastScore last_learn_lesson lat latestTime learnNum learnUserNumber learnersNum leftDay lessonID lessonId
  lessonNum lessonSum like likeNum like_nums link_type liveID livePlatform liveStatus liveWatchTime lng majorID
  manageModule maxContinuousNum maxErrQuesNum mediaID mediaId memberStart messageType mockID mockRecordID
  mockResultStatus multipleChoice mustLearnLessonNum mustLearnProgress mustLearnStudyProgress needLogin
  need_login niceChapterConfigId nice_chapter_config_id number objectId orderID orderStatus orderid p page
  pageSize pageX pageY page_size params parentID partIndex participateYearExam person pl_id planNum
  planedExamTypeID plat platForm platform playNum playSpeed popId position_id poss_type practiceID practiceMode
  practiceNum practiceType preparationNum preparationStatus productID productType progress promotion_type
  provinceID pushID push_num questNum questType questTypeID questionCount questionID questionId questionMode
  questionNum question_rate question_type readNumber realLiveStatus receiverStatus recordTeacherID
  recordVideoDuration relationType remainTime remind_time reportType reserveCount reserveStatus resource
  resourceID resourceId resourceType right rightNum rightQuestion rightRateStr right_rate robotUserId
  robot_call_remind_status robot_deal_status saleNum score selectLearnLessonNum selectLearnProgress
  selectLearnStudyProgress selectType sence sendUser seq serviceClassId serviceClassroomID serviceOption
  service_class_id sex showMustLearnSelection showType size snapshotID sort sortClassroom sortCourse star
  start_minutes status stuNum studentNum studyProgress studyTime studyType subIndex subjectID subjectId
  subject_id subscribeStatus subscribe_status subscriberNum sysAccount sysMsgNum targetNum targetUserID task_id
  task_type teacherID teacherId teacher_id templateID templateId thisTab timeType timer timestamp topId
  totalDays totalNum totalQuestion totalScore type unQaRead unReadNum unreadCount updateNum userIndustryID
  userLevel userScore userStar user_id user_type videoDuration videoID videoId videoWatchTime video_id
  view_time webcastId wechat_remind_status weight width winRatio workdayStudyTime wrong wrongCount
  wrongQuestion x y year yesNum
`
    .trim()
    .split(/\s+/),
);
