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

/** What runs on a phone's own thread travels as text besides; in a browser nobody reads that. */
const browserWorklets = () => ({
  plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}]],
});

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: isBrowser ? [browserWorklets, ['babel-preset-expo', {worklets: false, reanimated: false}]] : ['babel-preset-expo'],
    plugins: [inlineSettings, ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : [])],
  };
};
