import {Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {StarRatingDisplay} from 'react-native-star-rating-widget';
import {Path, Svg} from 'react-native-svg';

import Touchable from './Touchable';

interface Props {
  maxStars?: number;
  rating?: number;
  starSize?: number;
  fullStarColor?: string;
  /** Both pictures together take the place of the drawn stars. */
  fullStar?: ImageSourcePropType;
  emptyStar?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  /** Takes the number of stars that the student gives; without it the row only shows a rating. */
  onChange?: (rating: number) => void;
}

/** A rating as a row of stars. */
export default function StarRating({maxStars = 5, rating = 5, containerStyle, onChange, ...look}: Props) {
  const style = [styles.stars, containerStyle];
  if (!onChange) return <Stars {...look} count={maxStars} rating={rating} style={style} />;
  return (
    <View role="radiogroup" aria-label="评分" style={[styles.choice, containerStyle]}>
      {Array.from({length: maxStars}, (_, place) => place + 1).map((stars) => (
        <Touchable
          key={stars}
          role="radio"
          aria-label={`${stars}星`}
          aria-checked={stars === rating}
          hitSlop={6}
          onPress={() => onChange(stars)}
        >
          <Stars {...look} count={1} rating={stars <= rating ? 1 : 0} />
        </Touchable>
      ))}
    </View>
  );
}

interface StarsProps extends Pick<Props, 'starSize' | 'fullStarColor' | 'fullStar' | 'emptyStar'> {
  count: number;
  rating: number;
  style?: StyleProp<ViewStyle>;
}

function Stars({count, rating, starSize = 13, fullStarColor = '#FFCE5A', fullStar, emptyStar, style}: StarsProps) {
  const pictures = fullStar && emptyStar ? {full: fullStar, empty: emptyStar} : undefined;
  return (
    <View role="img" aria-label={`${rating}星`}>
      <StarRatingDisplay
        rating={rating}
        maxStars={count}
        starSize={starSize}
        color={fullStarColor}
        step={pictures ? 'full' : 'half'}
        style={style}
        starStyle={styles.star}
        accessibilityLabel=""
        StarIconComponent={
          pictures
            ? ({type, size}) => <Image source={type === 'full' ? pictures.full : pictures.empty} style={{width: size, height: size}} />
            : Star
        }
      />
    </View>
  );
}

const leftHalf = 'M12 2.8L9.3 9.1 2.5 9.7 7.6 14.2 6.1 20.9 12 17.4';
const whole = `${leftHalf}L17.9 20.9 16.4 14.2 21.5 9.7 14.7 9.1Z`;

/** In plain paths. All rows of the library's own stars share the ids of their gradients: a browser draws none if the first row is hidden. */
function Star({type, size, color}: {type: string; size: number; color: string}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {type !== 'empty' && <Path d={type === 'full' ? whole : leftHalf} fill={color} />}
      <Path d={whole} fill="none" stroke={color} strokeWidth={1.6} strokeLinejoin="round" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  stars: {justifyContent: 'space-between', width: 68, marginTop: 10},
  star: {marginHorizontal: 0},
  choice: {flexDirection: 'row', alignItems: 'center', gap: 12},
});
