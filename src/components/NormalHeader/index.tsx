import {StackActions, useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {useDarkMode} from '../../hooks/useDarkMode';
import {useStatusBar} from '../../hooks/useStatusBar';
import {paddingTop} from '../../utils/device/statusBarRoom';
import {shades} from '../shades';
import Touchable from '../Touchable';

const darkBack = require('./dark-back.png') as number;
const normalBack = require('./normal-back.png') as number;

export interface NormalHeaderProps {
  title?: string;
  bgColor?: string;
  textColor?: string;
  showArrow?: boolean;
  /** Takes the place of the title. */
  middleComponent?: () => ReactNode;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** The header, and the status bar with it, follows dark mode. */
  needDark?: boolean;
  arrowColor?: string;
  defaultStyle?: StyleProp<ViewStyle>;
  /** Style of the row under the status bar. */
  defaultViewStyle?: StyleProp<ViewStyle>;
  darkBgColor?: string;
  /** Back leads to the first screen of the stack. */
  isBackTop?: boolean;
  /** Runs after going back. */
  hookLeftFunction?: () => void;
  /** Stands at the right. */
  children?: ReactNode;
}

const NIGHT_TEXT = '#D1D1D1';
const isWhite = (colour: string) => ['white', '#fff', '#ffffff'].includes(colour);

/** The header of a page: the way back, the title in the middle of the screen, and room for buttons. */
export default function NormalHeader({
  title,
  bgColor = shades.accent,
  textColor = 'white',
  middleComponent,
  leftComponent,
  rightComponent,
  needDark = true,
  defaultStyle,
  defaultViewStyle,
  darkBgColor = '#323232',
  children,
  ...back
}: NormalHeaderProps) {
  const isDark = useDarkMode();
  const isNight = isDark && needDark;
  const dayText = textColor === 'white' && isWhite(bgColor) ? '#333' : textColor;
  useStatusBar(bgColor === 'black' ? 'light-content' : needDark ? undefined : null);

  return (
    <View style={[styles.header, {backgroundColor: isNight ? darkBgColor : bgColor}, defaultStyle]}>
      <View style={[styles.row, defaultViewStyle]}>
        {leftComponent ?? <BackButton {...back} isNight={isNight} />}
        <View style={styles.middle}>
          {middleComponent?.() ?? (
            <Text role="heading" numberOfLines={1} style={[styles.title, {color: isNight ? NIGHT_TEXT : dayText}]}>
              {title}
            </Text>
          )}
        </View>
        {rightComponent ?? <View style={[styles.side, styles.right]}>{children}</View>}
      </View>
    </View>
  );
}

type BackProps = Pick<NormalHeaderProps, 'showArrow' | 'arrowColor' | 'isBackTop' | 'hookLeftFunction'> & {isNight: boolean};

/** Leads back even where its arrow is not drawn. */
function BackButton({showArrow = true, arrowColor = 'black', isBackTop = false, hookLeftFunction, isNight}: BackProps) {
  const navigation = useNavigation();
  const goBack = () => {
    if (isBackTop) return navigation.dispatch(StackActions.popToTop());
    navigation.goBack();
    hookLeftFunction?.();
  };
  return (
    <Touchable aria-label="返回" style={[styles.side, styles.left]} onPress={goBack}>
      {showArrow && (
        <Image
          source={isNight || isWhite(arrowColor) ? darkBack : normalBack}
          style={[styles.arrow, isNight && {tintColor: NIGHT_TEXT}]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {alignItems: 'center', justifyContent: 'center', paddingTop},
  row: {flexDirection: 'row', alignItems: 'center', width: '100%', height: 44},
  side: {width: 85, height: '100%', justifyContent: 'center'},
  left: {alignItems: 'flex-start', paddingLeft: 10},
  right: {alignItems: 'flex-end'},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {fontSize: 16, fontWeight: '500'},
  arrow: {width: 23, height: 23},
});
