export {default as AppStyle} from './AppStyle';
export {default as Color} from './Color';
export {default as ImageRes} from '../image/ImageRes';
