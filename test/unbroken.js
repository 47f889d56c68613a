// Tests are written with ordinary blanks.
exports.unbroken = exports.withFrenchBlanks = (text) => text;
