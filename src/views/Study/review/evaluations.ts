import type {EvaluateContentItem} from '../../../services/eduApi';
import {chinaTime} from '../../../utils/dates/chinaTime';

/** “坏账准备”知识点讲的很好，“预付账款”知识点不怎么样 */
export const pointsText = ({evaluateContentKnowList = []}: EvaluateContentItem): string =>
  evaluateContentKnowList
    .filter(({knowledgeName}) => knowledgeName)
    .map(({knowledgeName, gotStatus}) => `“${knowledgeName}”${Number(gotStatus) === 2 ? '知识点讲的很好' : '知识点不怎么样'}`)
    .join('，');

/** "2026.03.07 09:05" by the clocks in China; a text without a zone is theirs already. */
export function givenAt(time = ''): string {
  const hasZone = /(Z|[+-]\d\d:?\d\d)$/i.test(time.slice(10));
  return (hasZone ? chinaTime(Date.parse(time)) : time.replace('T', ' ')).slice(0, 16).replaceAll('-', '.');
}
