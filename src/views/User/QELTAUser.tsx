/*
 * Builds the partner's profile page from the shared frame and one block of menu cells. Recent
 * study goes through checkLogin, while the settings open directly.
 */
import {checkLogin, navigate} from '../../navigation';
import {openDownloads} from '../../shared/study/openDownloads';
import {MenuCells} from './me/MenuCells';
import {MePage} from './me/MePage';
import {useMe} from './me/useMe';

/** "我的" of the partner's students. */
export default function QELTAUser() {
  // Read once and shared, so the frame and the download badge show the same state.
  const me = useMe();
  return (
    <MePage me={me}>
      <MenuCells
        title="我的内容"
        columns={4}
        cells={[
          {title: '最近学习', picture: 'recent', onPress: () => checkLogin({routeName: 'QELTAMyStudyCenter', params: {index: 0}})},
          {title: '下载', picture: 'download', badge: `${me.downloads}条`, onPress: openDownloads},
          {title: '设置', picture: 'setting', onPress: () => navigate('QELTASetting')},
        ]}
      />
    </MePage>
  );
}
