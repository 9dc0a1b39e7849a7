/*
 * Provides the common look of the daily practice: the dark ground colour, the header settings that
 * match it, and a gradient card with an optional heading above its children.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

interface Props {
  /**
   * Without a title the whole head is left out, and an icon given alone is not drawn.
   */
  title?: string;
  icon?: number;
  children?: ReactNode;
}

/** The ground that the screens of the daily practice share. */
export const DAILY_SKY = '#2A3569';
export const dailyHeader = {bgColor: DAILY_SKY, arrowColor: 'white', needDark: false} as const;

/** A light card on that ground. */
export function DailyCard({title, icon, children}: Props) {
  const styles = useStyles();
  // The gradient takes its colours as a prop and not from a style, so each day and night pair is
  // resolved here. Both hooks run on every render, in the same order, as React requires.
  const light = [useShade(shade('#FFFFFF', '#333746')), useShade(shade('#EFF2FF', '#2D313F'))] as const;
  return (
    <LinearGradient colors={light} style={layout.card}>
      {title !== undefined && (
        <View style={styles.head}>
          {icon !== undefined && <Image source={icon} style={styles.icon} />}
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      {children}
    </LinearGradient>
  );
}

/**
 * These values are the same by day and night, so a plain style sheet is enough for them.
 */
const layout = StyleSheet.create({card: {padding: 16, borderRadius: 14}});
const useStyles = createStyles({
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12},
  icon: {width: 18, height: 18},
  title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.text},
});
