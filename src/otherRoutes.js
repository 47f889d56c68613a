// All screens but the first ones, with what these do without: most glyphs and most English texts.
import { otherIconPaths } from './design/generated/other-icon-paths';
import { iconPaths } from './design/icon-paths';
import { en } from './i18n/catalogs/en';
import { english } from './i18n/loaded-catalogs';

Object.assign(iconPaths, otherIconPaths);
Object.assign(english, en);

export const routes = require.context('./routes', true, /\.tsx$/);
export { loadPhoneRules } from './features/account/contact/phone-rules';
