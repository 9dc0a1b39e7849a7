import ConfirmModal from '../../../components/ConfirmModal';
import {useApp, useAppDispatch, useStateNow} from '../../../hooks/useApp';
import {navigate} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {examApi} from '../../../services/examApi';
import {orderGoodApi} from '../../../services/orderGoodApi';
import {useAppEvent} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {categoryStore} from '../../../utils/storage/stores';

const ANY = -1;

/** The question bank of a subject is not bought yet: leads to its goods, or lets the student try it. */
export function UpdateTikuDialog() {
  const dispatch = useAppDispatch();
  const isVisible = useApp((app) => app.isShowUpdateTikuDialog);
  const tip = useApp((app) => app.updateTikuTitle);
  const hideFree = useApp((app) => app.hideFree);
  const onlyCloses = useApp((app) => app.tryItNowNoAction);
  const categoryID = useApp((app) => app.categoryIDFromStudy);
  const subjectID = useApp((app) => app.subjectID);

  const stateNow = useStateNow();
  const close = () => dispatch({type: 'app/toggleUpdateTikuDialog', payload: {value: false}});
  // It would stand above the sign-in page.
  useAppEvent('TokenOverdue', close);

  /** The screen that has nothing to show without the question bank makes way for its goods. */
  async function buyForSubject() {
    const here = fromHere();
    // Its product brings the coupons and comments: the second answer names it.
    const [goodId, named] = await Promise.all([
      orderGoodApi.getOrderGoodID({subjectID}).catch(harmless),
      examApi.classroom({subjectID}).catch(harmless),
    ]);
    const category = goodId === undefined ? await categoryStore.get() : '';
    // Who has closed the prompt meanwhile stays where he is.
    if (!stateNow().app.isShowUpdateTikuDialog) return;
    close();
    if (goodId === undefined) here.replace('GoodList', {examId: category ? category.id : undefined});
    else here.replace('GoodsDetail', {goodId, productId: Number(named?.id) === goodId ? named?.productID : undefined});
  }
  const purchase = () => {
    if (categoryID === -1) return buyForSubject();
    close();
    navigate('GoodList', {examId: categoryID});
  };

  const tryIt = () => {
    if (onlyCloses) return close();
    if (!subjectID || subjectID === -1) return;
    close();
    navigate('DoQuestion', {questionTypeID: ANY, mode: ANY, subjectID, entry: 'Free', categoryID});
  };

  return (
    <ConfirmModal
      visible={isVisible}
      configText={{
        title: '尚未购买',
        tip: tip || '您尚未购买该产品，购买后即可立即使用',
        btnSubmitText: '立即购买',
        btnCancelTxt: '立即体验',
      }}
      hideBtn={hideFree}
      handleSubmit={purchase}
      handleCancel={tryIt}
      handleOnBackdropPress={close}
    />
  );
}
