const ways = ['goBack', 'navigate', 'push', 'replace', 'goMainTabWithName', 'goWebview'];
const isWay = ({name, object, property}) => ways.includes(name) || (object?.name === 'navigationHelper' && ways.includes(property.name));

const takesAnswer = ({callee}) => ['then', 'catch', 'finally'].includes(callee?.property?.name);
/** A dialog's button, or what the caller runs: the student's next press, not the rest of this one. */
const waitsForPress = ({parent}) => ['Property', 'ReturnStatement'].includes(parent.type);

/** While the school answers, the student may have gone on to another screen: nothing closes or opens over that one. */
module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {late: 'Take fromHere() before the request, and its way on after it: the student may look at another screen by then.'},
  },
  create(context) {
    /** For each function around the present place, whether an answer was awaited before it. */
    const hasWaited = [false];
    return {
      ':function': (node) => hasWaited.push(takesAnswer(node.parent) || (hasWaited.at(-1) && !waitsForPress(node))),
      ':function:exit': () => hasWaited.pop(),
      'AwaitExpression:exit': () => (hasWaited[hasWaited.length - 1] = true),
      'CallExpression:exit'(node) {
        if ((hasWaited.at(-1) && isWay(node.callee)) || (takesAnswer(node) && node.arguments.some(isWay))) context.report({node, messageId: 'late'});
      },
    };
  },
};
