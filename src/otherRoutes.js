export const routes = require.context('./routes', true, /\.tsx$/);
