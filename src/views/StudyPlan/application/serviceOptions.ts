/** What a student may care about most, as the enrolment of the study plan asks. */
export const serviceOptions = [
  {id: 1, title: '答疑时效'},
  {id: 2, title: '课程内容'},
  {id: 3, title: '督学服务'},
  {id: 4, title: '授课老师'},
  {id: 5, title: '小灶补习课'},
  {id: 6, title: '定制学习计划'},
  {id: 7, title: '专属备考资料'},
];
