// The names of all route files, as the router writes them: "./bookings/[id].tsx".
/* global __dirname */
const { readdirSync } = require('node:fs');

exports.routeNames = () =>
  readdirSync(`${__dirname}/../src/routes`, { recursive: true })
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => `./${file.replaceAll('\\', '/')}`)
    .sort();
