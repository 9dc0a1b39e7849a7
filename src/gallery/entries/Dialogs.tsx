/*
 * Opens each dialog, panel and message from a button of its own. They are driven in three ways:
 * the open state shows those that take their visibility as a prop, refs reach those with an
 * imperative handle, and alert and toast are plain calls. The dialogs are rendered beside the
 * buttons all the time and wait there to be shown.
 */
import {useRef, useState} from 'react';
import {Text, View} from 'react-native';

import AuthorityHoc, {type AuthorityHandle} from '../../components/Authority/AuthorityHoc';
import ConfirmModal from '../../components/ConfirmModal';
import {createStyles} from '../../components/createStyles';
import {HeaderMenu} from '../../components/HeaderMenu';
import Mask from '../../components/Mask';
import {alert} from '../../components/Overlay/alert';
import {toast} from '../../components/Overlay/toast';
import {shades} from '../../components/shades';
import TikuSelectDialog, {type TikuSelectDialogHandle} from '../../components/TikuSelectDialog';
import {WideButton} from '../../components/WideButton';
import ImageRes from '../../image/ImageRes';
import {CourseExpiredDialog} from '../../views/User/messaging/CourseExpiredDialog';
import {State} from '../State';

const subjects = [{name: '初级会计实务'}, {name: '经济法基础'}, {name: '财务管理'}];

export default function Dialogs() {
  const styles = useStyles();
  // One value for five dialogs, so two of them can't be open at once; undefined means that none
  // is. A new dialog of this kind needs its own word here.
  const [open, setOpen] = useState<'confirm' | 'sheet' | 'centre' | 'menu' | 'expired'>();
  // Serves as cancel, submit and dismiss alike. Confirming the deletion in ConfirmModal therefore
  // just closes it, and no record is touched.
  const close = () => setOpen(undefined);
  // TikuSelectDialog keeps its visibility to itself, so it is opened through its handle. The
  // handle is null until the dialog has mounted, hence the optional call.
  const select = useRef<TikuSelectDialogHandle>(null);
  const gate = useRef<AuthorityHandle>(null);
  // A single Mask serves both panels: "sheet" puts the content at the bottom with flex-end and
  // "centre" in the middle. CourseExpiredDialog has no visible prop; it gets a model while open
  // and undefined otherwise.
  return (
    <State name="ConfirmModal, alert, toast, Mask, TikuSelectDialog, CourseExpiredDialog, AuthorityHoc" style={styles.buttons}>
      <WideButton label="确认" onPress={() => setOpen('confirm')} />
      <WideButton label="提示" onPress={() => alert('url 不存在')} />
      <WideButton label="短消息" onPress={() => toast('已保存到相册')} />
      <WideButton label="底部面板" onPress={() => setOpen('sheet')} />
      <WideButton label="居中面板" onPress={() => setOpen('centre')} />
      <WideButton label="选择科目" onPress={() => select.current?.showOrDismiss(true)} />
      <WideButton label="标题栏菜单" onPress={() => setOpen('menu')} />
      <WideButton label="课程过期" onPress={() => setOpen('expired')} />
      <WideButton label="权限说明" onPress={() => gate.current?.authority()} />

      <ConfirmModal
        visible={open === 'confirm'}
        configText={{title: '确定清空', tip: '确定要删除章节记录？删除以后 答题记录无法恢复', btnCancelTxt: '点错了', btnSubmitText: '我要清空'}}
        handleCancel={close}
        handleSubmit={close}
      />
      <Mask
        visible={open === 'sheet' || open === 'centre'}
        justifyContent={open === 'centre' ? 'center' : 'flex-end'}
        width="100%"
        handleToggleVisible={close}
      >
        <View style={styles.panel}>
          <Text style={styles.text}>面板里的内容</Text>
        </View>
      </Mask>
      <HeaderMenu
        isVisible={open === 'menu'}
        label="更多"
        top={60}
        dim={0.2}
        entries={[
          {text: '扫一扫', icon: ImageRes.local, onPress: () => toast('扫一扫')},
          {text: '常见问题', isChosen: true, onPress: () => toast('常见问题')},
        ]}
        onClose={close}
      />
      <CourseExpiredDialog
        model={open === 'expired' ? {id: 1, teacher_id: 1, exam_name: '初级会计', class_name: '全科通关班'} : undefined}
        dismiss={close}
        contactCustomerService={() => toast('联系客服')}
      />
      <TikuSelectDialog ref={select} array={subjects} onPress={({name}) => toast(name)} />
      <AuthorityHoc ref={gate} type={2} handleArgee={() => toast('可以拍照了')} />
    </State>
  );
}

/**
 * The fixed panel height of 240 gives Mask content that is clearly smaller than the screen, so its
 * two positions can be told apart.
 */
const useStyles = createStyles({
  buttons: {gap: 12, paddingHorizontal: 16},
  panel: {alignItems: 'center', justifyContent: 'center', height: 240, backgroundColor: shades.surface},
  text: {fontSize: 15, color: shades.text},
});
