// Minifies as Metro does, but names the variables of every module in one order: the same short texts then come again
// and again, and the browser has 4 % less to load.
const minify = require('metro-minify-terser');

const letters = 'etnrisouaflchpdvmgybwESxTNCkLAOM_DPHBjFIqRUzWXV$JKQGYZ';

/** e, t, n … then ee, te, ne … */
const get = (index) => {
  const rest = Math.floor(index / letters.length);
  return letters[index % letters.length] + (rest ? get(rest - 1) : '');
};

module.exports = ({ config, ...module }) =>
  minify({ ...module, config: { ...config, mangle: { ...config.mangle, nth_identifier: { get } } } });
