import {useEffect} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import NormalHeader from '../../../components/NormalHeader';
import {shades} from '../../../components/shades';
import {UnLogin} from '../../../components/UnLogin';
import {useApp} from '../../../hooks/useApp';
import {useInFront} from '../../../hooks/useInFront';
import {reportVisit} from '../../../services/reportVisit';
import {useAppEvent} from '../../../utils/events';
import {useWayOut} from './useWayOut';

/** Whose tab it is: undefined for a visitor, "" until the student's record has arrived. */
export const useStudent = (): string | undefined => useApp(({login, user}) => (login ? String(user.uid ?? '') : undefined));

const tell = () => reportVisit({event_type: 'tab', url_path: 'Study/', title: '学习'});

/** Tells the school's statistics each time that somebody looks at the tab. */
export function useTabVisits(): void {
  const isSeen = useInFront();
  useEffect(() => {
    if (isSeen) tell();
  }, [isSeen]);
  useAppEvent('studyRefresh', tell);
}

/** The study tab while nobody is signed in. */
export function Visitor({gotoLogin}: {gotoLogin: () => unknown}) {
  const styles = useStyles();
  const isPage = Boolean(useWayOut());
  const name = (
    <Text role="heading" style={styles.name}>
      学习中心
    </Text>
  );
  return (
    <View style={styles.page}>
      <NormalHeader
        bgColor="#F5F9FF"
        darkBgColor="#1F1F1F"
        textColor="#333"
        leftComponent={isPage ? undefined : name}
        title={isPage ? '学习中心' : undefined}
      />
      <UnLogin gotoLogin={gotoLogin} />
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  name: {paddingLeft: 16, fontSize: 18, fontWeight: '600', color: shades.text},
});
