// On a phone the bundler puts this in the place of `color` in the navigator, which would evaluate it with the first screen
// and needs it only for badges.
module.exports = (value) => require('color')(value);
