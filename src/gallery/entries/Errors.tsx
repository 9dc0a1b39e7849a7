/*
 * Shows the view for a lost network and what Boundary puts in place of a card that fails.
 */
import {Text} from 'react-native';

import {Boundary} from '../../components/Boundary';
import NoNetwork from '../../components/NoNetwork';
import {Toast} from '../../utils/Toast';
import {State} from '../State';

/**
 * Rendered without a lesson on purpose: reading name of undefined throws, which Boundary then
 * catches.
 */
const LessonCard = ({lesson}: {lesson?: {name: string}}) => <Text>{lesson!.name}</Text>;

export default function ErrorsEntry() {
  return (
    <>
      <State name="没有网络" style={{height: 380}}>
        <NoNetwork retry={() => Toast.show({text: '重试'})} />
      </State>
      <State name="卡片出错" style={{height: 260}}>
        <Boundary>
          <LessonCard />
        </Boundary>
      </State>
    </>
  );
}
