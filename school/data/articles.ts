/*
 * Holds the terms and other articles as ready HTML, keyed by the id under which they are asked
 * for. Their content is put together once, when the module loads.
 */
import type {Article} from '../../src/services/commonApi.ts';

/**
 * Wraps each text in a paragraph of its own and joins them without a separator. Nothing is
 * escaped, so a text with an angle bracket or an ampersand has to be written as HTML.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/** Terms and other articles, by their id. */
export const articles: Record<string, Article> = {
  12: {
    title: '用户服务协议',
    content: paragraphs(
      '欢迎使用 Pelimor。注册或登录即表示您同意本协议。',
      '一、账号由您本人使用。请妥善保管密码和短信验证码，不要转借他人。',
      '二、课程、讲义和题目的版权归 Pelimor 及授课老师所有，仅供您本人学习。',
      '三、课程的有效期、答疑和退费规则以购买页面的说明为准。',
      '四、如需注销账号，可在“设置”中申请。注销后学习记录无法恢复。',
    ),
  },
  500: {
    title: '隐私政策',
    content: paragraphs(
      '我们只收集提供学习服务所必需的信息，并按照法律规定保护它们。',
      '一、手机号用于登录和找回密码；学习记录用于生成报告和计划。',
      '二、相机、相册、位置和通知权限仅在您使用相应功能时申请，您可以随时关闭。',
      '三、未经您同意，我们不会向第三方提供您的个人信息。',
      '四、您可以在“我的”中查看、更正或删除个人信息。',
    ),
  },
  501: {title: '账号注销重要提醒', content: paragraphs('注销后，账号内的课程、记录和优惠券都会被清除，无法找回。')},
  484: {
    title: '退费说明',
    content: paragraphs('购课后七天内且学习进度不超过百分之十，可申请全额退费。', '退费会在五个工作日内原路退回。'),
  },
  486: {title: '保价说明', content: paragraphs('购课后七天内同一课程降价，可联系客服申请返还差价。')},
};
