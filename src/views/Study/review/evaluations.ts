import type {EvaluateContentItem} from '../../../services/eduApi';
import {inChina} from '../../../utils/dates/chinaTime';

/** “坏账准备”知识点讲的很好，“预付账款”知识点不怎么样 */
export const pointsText = ({evaluateContentKnowList = []}: EvaluateContentItem): string =>
  evaluateContentKnowList
    .filter(({knowledgeName}) => knowledgeName)
    .map(({knowledgeName, gotStatus}) => `“${knowledgeName}”${gotStatus === 2 ? '知识点讲的很好' : '知识点不怎么样'}`)
    .join('，');

/** "2026.03.07 09:05" */
export const givenAt = (time = ''): string => inChina(time).slice(0, 16).replaceAll('-', '.');
