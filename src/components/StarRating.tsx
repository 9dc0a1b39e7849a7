import {Image, StyleSheet, type ImageSourcePropType, type StyleProp, type ViewStyle} from 'react-native';
import {StarRatingDisplay} from 'react-native-star-rating-widget';

interface Props {
  maxStars?: number;
  rating?: number;
  starSize?: number;
  fullStarColor?: string;
  /** Both pictures together take the place of the drawn stars. */
  fullStar?: ImageSourcePropType;
  emptyStar?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows a rating as a row of stars. */
export default function StarRating({
  maxStars = 5,
  rating = 5,
  starSize = 13,
  fullStarColor = '#FFCE5A',
  fullStar,
  emptyStar,
  containerStyle,
}: Props) {
  const pictures = fullStar && emptyStar ? {full: fullStar, empty: emptyStar} : undefined;
  return (
    <StarRatingDisplay
      rating={rating}
      maxStars={maxStars}
      starSize={starSize}
      color={fullStarColor}
      step={pictures ? 'full' : 'half'}
      style={[styles.stars, containerStyle]}
      starStyle={styles.star}
      accessibilityLabel={`${rating}星`}
      StarIconComponent={
        pictures &&
        (({type, size}) => <Image source={type === 'full' ? pictures.full : pictures.empty} style={{width: size, height: size}} />)
      }
    />
  );
}

const styles = StyleSheet.create({
  stars: {justifyContent: 'space-between', width: 68, marginTop: 10},
  star: {marginHorizontal: 0},
});
