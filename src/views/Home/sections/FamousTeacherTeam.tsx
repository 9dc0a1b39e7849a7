/*
 * Shows the teachers as slides of a carousel that changes by itself, with name, text and portrait
 * on each card. The section appears only for exam 0 and only when there are teachers.
 */
import {Image, Text, View} from 'react-native';

import {Carousel} from '../../../components/Carousel';
import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import type {FamousTeacher} from '../../../services/homeApi';
import {useHomePlace} from '../place';
import {HomeSectionTitle} from './HomeSectionTitle';

/**
 * Handed to the carousel as the interval between slides.
 */
const PAUSE = 3000;

/** The school's teachers, one after the other. */
export function FamousTeacherTeam({data}: {data: FamousTeacher[]}) {
  const styles = useStyles();
  const {examtype} = useHomePlace();
  // An undefined exam hides the section as well, since only 0 itself passes the comparison.
  if (examtype !== 0 || !data.length) return null;
  return (
    <View>
      <HomeSectionTitle title="名师团队" />
      <Carousel
        slides={data}
        height={154}
        interval={PAUSE}
        dots="below"
        renderSlide={({teacherName, about, faceURL}) => (
          <View style={styles.card}>
            <View style={styles.words}>
              <Text style={styles.name}>{teacherName}</Text>
              <Text numberOfLines={3} style={styles.about}>
                {about}
              </Text>
            </View>
            <Image source={{uri: faceURL}} style={styles.face} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The card takes 126 of the carousel's 154, which leaves 28 for the dots below; change the two
 * heights together. A name of 25, a margin of 6 and three lines of 18 make 85, so the longest text
 * still fits. The face's radius is half its side, which makes it round.
 */
const useStyles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 126,
    marginHorizontal: 15,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundImage: shade('linear-gradient(100deg, #E6EFFF, #CFE0FF)', 'linear-gradient(100deg, #2F3A52, #38486B)'),
  },
  words: {flex: 1},
  name: {fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  about: {marginTop: 6, fontSize: 12, lineHeight: 18, color: shades.softText},
  face: {width: 96, height: 96, borderRadius: 48},
});
