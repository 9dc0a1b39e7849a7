/*
 * Offers the service options as a radio list and hands the chosen id back to the page that opened
 * it. A press both reports the choice and leaves, so there is no confirm step and no state of its
 * own.
 */
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useParams} from '../../hooks/useParams';
import {goBack} from '../../navigation';
import {serviceOptions} from './application/serviceOptions';

/** The one service that the student cares about most. */
export default function SelectedService() {
  const styles = useStyles();
  const {serviceID, emitData} = useParams<'SelectedService'>();
  // The parameter is a function, called on each render to get the saved id. If it is missing,
  // saved is undefined.
  const saved = serviceID?.();
  const choose = (id: number) => {
    // The callback runs before the page goes back, and is skipped if the opener gave none.
    emitData?.({serviceID: id});
    goBack();
  };
  return (
    <Page title="选择最关注的服务">
      {serviceOptions.map(({id, title}) => {
        // Strict comparison, so an id saved as a string would not mark its row.
        const isChosen = id === saved;
        return (
          <Touchable key={id} role="radio" aria-checked={isChosen} style={[styles.row, isChosen && styles.chosen]} onPress={() => choose(id)}>
            <Icon type="Ionicons" name={isChosen ? 'checkmark-circle' : 'ellipse-outline'} style={[styles.mark, isChosen && styles.blue]} />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        );
      })}
    </Page>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 16, borderWidth: 1, borderColor: 'transparent', borderRadius: 12, backgroundColor: shades.surface},
  chosen: {borderColor: shades.accent, backgroundColor: shades.paleAccent},
  mark: {fontSize: 22, color: shades.quietText},
  blue: {color: shades.accentText},
  title: {fontSize: 15, color: shades.text},
});
