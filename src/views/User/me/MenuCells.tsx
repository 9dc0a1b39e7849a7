/*
 * Draws a card of entries, each a picture with a name and perhaps a badge, under an optional
 * heading. The pictures are named by key and looked up through one hook for the whole card. Cells
 * wrap into rows by their width.
 */
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useMePictures, type MePicture} from './pictures';

export interface MenuCell {
  /**
   * Also the cell's key in the list, so titles must differ within one card.
   */
  title: string;
  picture: MePicture;
  /** Lies over the foot of the picture. */
  badge?: string;
  /**
   * What it returns is dropped, a promise too, so a failure has to be dealt with inside.
   */
  onPress: () => unknown;
}

/** Entries side by side, `columns` of them to the width. */
export function MenuCells({title, cells, columns}: {title?: string; cells: MenuCell[]; columns: number}) {
  const styles = useStyles();
  const pictureOf = useMePictures();
  return (
    <Card style={styles.card}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.cells}>
        {cells.map((cell) => (
          <Touchable key={cell.title} style={[styles.cell, {width: `${100 / columns}%`}]} onPress={() => void cell.onPress()}>
            <Image source={pictureOf(cell.picture)} style={styles.picture} />
            {cell.badge && <Text style={styles.badge}>{cell.badge}</Text>}
            <Text style={styles.name}>{cell.title}</Text>
          </Touchable>
        ))}
      </View>
    </Card>
  );
}

/**
 * With four columns a cell takes 25% and a fifth starts a new row. The badge covers 28 to 44 from
 * the cell's top: the last 12 of the picture and 4 of the gap below.
 */
const useStyles = createStyles({
  card: {paddingHorizontal: 4},
  title: {paddingHorizontal: 12, paddingBottom: 12, fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  cells: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {alignItems: 'center', gap: 8},
  picture: {width: 40, height: 40},
  badge: {
    position: 'absolute',
    top: 28,
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    overflow: 'hidden',
    color: 'white',
    backgroundColor: shades.accent,
  },
  name: {fontSize: 13, lineHeight: 18, color: shades.text},
});
