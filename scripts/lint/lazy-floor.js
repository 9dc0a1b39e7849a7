/** What ESLint's own rule says of `import … from`, for `import()`: its options are the folders that stand higher. */
module.exports = {
  meta: {
    type: 'problem',
    schema: {type: 'array', items: {type: 'string'}},
    messages: {higher: 'It stands on a higher floor, also when it loads late: the README shows them.'},
  },
  create: (context) => ({
    ImportExpression(node) {
      if (String(node.source.value).split('/').some((part) => context.options.includes(part))) context.report({node, messageId: 'higher'});
    },
  }),
};
