/*
 * Lists the industries in groups that fold, and saves the one the student taps. The chosen id
 * lives in the page and is handed down to each group, which works out from it whether to show its
 * badge and which chip is marked. A tap travels back up through onPress, so a choice in one group
 * clears the mark in another.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {ChoiceChip} from '../../components/ChoiceChip';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {appApi, type IndustryGroup} from '../../services/appApi';
import {saveChoice} from './profile/saveField';

/** The industry that the student works in; one at most. */
export default function CompanyIndustryType() {
  const styles = useStyles();
  // Zero stands for no choice when the route brings no id.
  const {id = 0} = useParams<'CompanyIndustryType'>();
  const groups = useRequest(() => appApi.getAllUserIndustry(), [], {quiet: true});
  // Made a number because the groups compare ids with ===, where "7" and 7 would differ. The
  // route's id counts only on the first render.
  const [chosen, setChosen] = useState(Number(id));
  const choose = (next: number) => {
    // A tap on the chosen chip neither clears the choice nor saves it again.
    if (next === chosen) return;
    setChosen(next);
    saveChoice('userIndustryID', next);
  };
  // Empty while loading, after a failure and when the school has no groups; LoadState then takes
  // the list's place.
  const list = groups.data?.userIndustry ?? [];
  return (
    <Page title="选择行业">
      <Text style={styles.hint}>请选择行业，最多1个</Text>
      {list.map((group) => (
        <IndustrySelectView key={group.name} item={group} id={chosen} onPress={choose} />
      ))}
      {!list.length && <LoadState {...groups} />}
    </Page>
  );
}

interface GroupProps {
  item: IndustryGroup;
  id: number;
  onPress: (id: number) => void;
}

/** A group that can be folded. It opens by itself when it holds the student's industry. */
function IndustrySelectView({item: {name, children}, id, onPress}: GroupProps) {
  const styles = useStyles();
  // Worked out on each render, so the badge moves with the choice.
  const holdsChoice = children.some((industry) => industry.id === id);
  // Only the first render reads holdsChoice here. If the choice moves from group A to group B, A
  // loses its badge but stays open until its head is tapped.
  const [show, setShow] = useState(holdsChoice);
  return (
    <Card>
      <Touchable aria-expanded={show} style={styles.head} onPress={() => setShow(!show)}>
        <Text style={styles.name}>{name}</Text>
        {holdsChoice && <Text style={styles.badge}>1</Text>}
        <Icon type="Entypo" name={show ? 'chevron-small-up' : 'chevron-small-down'} style={styles.arrow} />
      </Touchable>
      {show && (
        <View role="radiogroup" aria-label={name} style={styles.chips}>
          {children.map((industry) => (
            <ChoiceChip
              key={industry.id}
              role="radio"
              name={industry.name}
              isChosen={industry.id === id}
              onPress={() => onPress(industry.id)}
            />
          ))}
        </View>
      )}
    </Card>
  );
}

/**
 * The badge is 18 wide and 18 high with a radius of 9, which makes it a circle.
 */
const useStyles = createStyles({
  hint: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24},
  name: {fontSize: 15, color: shades.text},
  badge: {width: 18, fontSize: 12, lineHeight: 18, textAlign: 'center', borderRadius: 9, overflow: 'hidden', color: 'white', backgroundColor: shades.accent},
  arrow: {marginLeft: 'auto', fontSize: 22, color: shades.quietText},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 14},
});
