import type {ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';

import {Sheet, type SheetProps} from './Overlay/Sheet';

export interface MaskProps {
  visible: boolean;
  /** A tap beside the content or the back key: the caller closes the sheet here. */
  handleToggleVisible: () => void;
  /** A tap beside the content does nothing; the back key still closes. */
  handleCancel?: boolean;
  /** "center" fades the content in the middle; by default it slides up from the bottom. */
  justifyContent?: ViewStyle['justifyContent'];
  height?: DimensionValue;
  maxHeight?: DimensionValue;
  childrenStyle?: StyleProp<ViewStyle>;
  /** Room at both sides of the sheet. */
  margin?: number;
  /** "100%": no room at the sides. */
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  /** Settings of the sheet itself; they win over all others. */
  moreProps?: Partial<SheetProps>;
  handleShow?: () => void;
  handleHide?: () => void;
  children?: ReactNode;
}

/** The app's standard panel above a screen. */
export default function Mask({
  visible,
  handleToggleVisible,
  handleCancel = false,
  justifyContent = 'flex-end',
  height,
  maxHeight,
  childrenStyle,
  margin,
  width,
  style,
  moreProps,
  handleShow,
  handleHide,
  children,
}: MaskProps) {
  const side = width === '100%' ? 0 : margin;

  return (
    <Sheet
      isVisible={visible}
      animation={justifyContent === 'center' ? 'fade' : 'slide'}
      onBackdropPress={handleCancel ? undefined : handleToggleVisible}
      onBackButtonPress={handleToggleVisible}
      onModalShow={handleShow}
      onModalHide={handleHide}
      style={[styles.sheet, {justifyContent}, side !== undefined && {marginLeft: side, marginRight: side}, style]}
      {...moreProps}
    >
      <View style={[{height, maxHeight}, childrenStyle]}>{children}</View>
    </Sheet>
  );
}

const styles = StyleSheet.create({sheet: {marginBottom: 0}});
