import type {InteractiveMessage} from '../../../services/messageCenterApi';
import {appConfig} from '../../../utils/request/appConfig';
import {stripHtmlTags} from '../../../utils/texts/html';

const CLASS_QUESTION = 4;

/** The school's page of a question of the bank. */
export const questionPage = (subjectID: number, questionID: number): string =>
  `${appConfig.BASE_URL}/tiku/v2/wap/msg/tikuPage?sid=${subjectID}&qid=${questionID}`;

/** The page of what a message is about; nothing for kinds that have none. */
export function pageOf({type, fk, fkSub, videoID, commentID}: InteractiveMessage): string | undefined {
  const root = appConfig.BASE_URL;
  switch (type) {
    case 1:
      return `${root}/i/study/course/${fkSub}/lesson/${fk}`;
    case 2:
      return questionPage(fkSub, fk);
    case 3:
      return `${root}/tiku/v2/wap/msg/wapTikuVideo?id=${fk}&videoId=${videoID}`;
    case CLASS_QUESTION:
      return `${root}/i/class/${fk}/qa/id/${commentID}`;
    default:
      return undefined;
  }
}

/** A stem or title without its tags. A hard blank stands between words here. */
export const plainText = (html = ''): string => stripHtmlTags(html.replace(/&nbsp;/gi, ' ')).trim();

/** What a message is about, in one line. */
export function relatedText({type, fkName, fkSubName = ''}: InteractiveMessage): string {
  if (type === CLASS_QUESTION) return `班级问答 | ${fkSubName}`;
  const name = plainText(fkName);
  return name ? `${fkSubName} | ${name}` : fkSubName;
}
