const {default: Sequencer} = require('@jest/test-sequencer');

const isLong = ({path}) => /(screens|nullLists)\.test/.test(path);

/**
 * The tests that open every screen take the longest: begun last, they would run on alone.
 * The runner itself knows how long a file takes only where it has run before.
 */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
