import common from './common.mjs';
import components from './components.mjs';
import loading from './loading.mjs';
import tab from './tab.mjs';
import welcome from './welcome.mjs';

export default {tab, welcome, common, components, loading};
