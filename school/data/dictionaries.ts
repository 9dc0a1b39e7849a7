/**
 * Numbers space-separated names by their place, from 1 on, as choices for the profile; a name
 * inserted midway would renumber all after it.
 */
const numbered = (names: string, from = 1) => names.split(' ').map((name, index) => ({id: from + index, name}));

const industries = numbered('互联网 软件服务 通信 银行 证券 保险 会计师事务所 制造业 建筑 房地产 批发零售 物流 教育 医疗 政府机关');

/** What a student chooses from in the profile. */
export const profile = {
  educationLevel: numbered('高中及以下 大专 本科 硕士 博士'),
  jobRank: numbered('学生 出纳 会计 主管会计 财务经理 财务总监 其他'),
  examType: [{id: -2, name: '未通过任何考试'}, ...numbered('初级会计职称 中级会计职称 高级会计职称 注册会计师 税务师')],
  companyType: numbered('国有企业 民营企业 外资企业 事业单位 事务所 其他'),
  userIndustry: industries,
};

/**
 * Cut from the list by place: numbers 1 to 3, 4 to 7, 8 to 12 and the rest, so an industry added
 * midway would shift the groups.
 */
export const industryGroups = [
  {name: '科技', children: industries.slice(0, 3)},
  {name: '金融', children: industries.slice(3, 7)},
  {name: '实业', children: industries.slice(7, 12)},
  {name: '公共服务', children: industries.slice(12)},
];

export const majors = numbered('会计学 财务管理 审计学 税收学 金融学 经济学 国际经济与贸易 工商管理 市场营销 人力资源管理 统计学 法学 计算机科学与技术');
