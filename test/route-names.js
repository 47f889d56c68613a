// In place of the list that the build writes.
module.exports = require('../scripts/route-names').routeNames();
