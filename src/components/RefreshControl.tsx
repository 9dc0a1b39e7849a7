/** Lets a scroller be pulled down to load anew. */
export {RefreshControl} from 'react-native';
