/*
 * Holds small shared style pieces, which views combine in style arrays, where later entries win.
 * `filterText` takes its colour from `Color`, while the other colours are written out here, so a
 * change in `Color` reaches that one alone.
 */
import {StyleSheet} from 'react-native';

import Color from './Color';

const AppStyle = StyleSheet.create({
  middle: {alignItems: 'center', justifyContent: 'center'},
  baseColor: {color: '#3A74FF'},
  baseTextColor: {color: '#2b2b2b'},
  title: {fontSize: 14, fontWeight: '500', color: '#2B2B2B'},
  flexRow: {flexDirection: 'row'},
  flex1: {flex: 1},
  flexWrap: {flexWrap: 'wrap'},
  middleWhite: {backgroundColor: 'white', alignItems: 'center', justifyContent: 'center'},
  filterText: {fontSize: 14, color: Color.baseColor},
  marginTop10: {marginTop: 10},
  marginTop20: {marginTop: 20},
  fullW: {width: '100%'},
  paddingTB10: {paddingTop: 10, paddingBottom: 10},
  marginRight10: {marginRight: 10},
  marginLeft10: {marginLeft: 10},
  marginRightLeft10: {marginLeft: 10, marginRight: 10},
  marginTopAndBottom10: {marginTop: 10, marginBottom: 10},
  marginRightLeft20: {marginLeft: 20, marginRight: 20},
});

export default AppStyle;
