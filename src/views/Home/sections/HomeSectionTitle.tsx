/*
 * Draws the title row of a Home section, with an optional link at its right end. The whole row is
 * one Touchable, which acts as a button only when a handler is given.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';

interface Props {
  title: string;
  /** The word at the right end that leads on. */
  moreText?: string;
  /**
   * Pass moreText along with it, since the spoken label joins the title and that word.
   */
  handleClick?: () => void;
  /** Stands right after the title. */
  children?: ReactNode;
}

/** The head of one of Home's sections. */
export function HomeSectionTitle({title, moreText, handleClick, children}: Props) {
  const styles = useStyles();
  // Without a handler the role and the label are undefined and the touch is disabled, so the row
  // is a plain heading.
  return (
    <Touchable
      role={handleClick && 'button'}
      activeOpacity={1}
      disabled={!handleClick}
      aria-label={handleClick && `${title}，${moreText}`}
      style={styles.row}
      onPress={handleClick}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <View style={styles.space} />
      {moreText && (
        <>
          <Text style={styles.more}>{moreText}</Text>
          <Image source={ImageRes.arrow_right2} style={styles.arrow} />
        </>
      )}
    </Touchable>
  );
}

/**
 * The empty space grows to fill the row and so pushes the link to the right end, whatever stands
 * after the title.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 56, paddingHorizontal: 15},
  title: {fontSize: 19, lineHeight: 27, fontWeight: '600', color: shades.text},
  space: {flex: 1},
  more: {fontSize: 12, color: shades.quietText},
  arrow: {width: 10, height: 10},
});
