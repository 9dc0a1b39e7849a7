const settings = require('./settings');

/** Replaces `process.env.NAME` of a build setting by its value, or by undefined when it is not set. */
function inlineSettings({types: t}) {
  return {
    visitor: {
      MemberExpression(path) {
        const name = path.node.property.name;
        if (name in settings && path.get('object').matchesPattern('process.env')) {
          path.replaceWith(t.valueToNode(settings[name]));
        }
      },
    },
  };
}

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [inlineSettings, ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [])],
});
