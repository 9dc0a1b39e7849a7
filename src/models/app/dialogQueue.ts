import type {EffectsOf} from './actions';

/**
 * One dialog at a time. A dialog asks with {isShow: true} and tells with {isShow: false} that it has closed;
 * it is visible only while its flag in `showDialogObj` is true. The first name of the waiting list is the one showing.
 */
export const dialogQueue: EffectsOf<'checkDialog'> = {
  async checkDialog({name, isShow, noJudge}, {put, select}) {
    const setFlag = (value: boolean) => put({type: 'app/setDialogName', payload: {[name]: value}});

    if (noJudge) return setFlag(true);

    if (isShow) {
      put({type: 'app/pushDialog', payload: {name}});
      const waiting = select().nowShowDialogListName;
      if (waiting.length === 1) return setFlag(true);
      // A dialog that closed while others waited still has its flag; left true, it would now cover the showing one.
      if (waiting[0] !== name && select().showDialogObj[name]) setFlag(false);
      return;
    }

    const waiting = select().nowShowDialogListName;
    if (waiting.length > 0) {
      const rest = [...new Set(waiting)].filter((other) => other !== name);
      put({type: 'app/setDialog', payload: rest});
      if (rest[0]) put({type: 'app/checkDialog', payload: {name: rest[0], isShow: true, noJudge: true}});
    }
    if (waiting.length <= 1) setFlag(false);
  },
};
