/** Every picture, for the tests. */
module.exports = {uri: 'data:,', width: 1, height: 1};
