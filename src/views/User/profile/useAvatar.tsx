/*
 * Takes a new picture from the choice of its source to the stored profile. `open` shows the sheet,
 * a choice there sets the source and starts the permission gate, and the gate leads on to
 * pickPhoto. The photo in the state mounts the cutter, whose result goes to `upload`. The file has
 * to be uploaded first, because the profile's field takes the url that comes back.
 */
import {useRef, useState} from 'react';

import AuthorityHoc, {type AuthorityHandle} from '../../../components/Authority/AuthorityHoc';
import {useAppDispatch} from '../../../hooks/useApp';
import {commonApi} from '../../../services/commonApi';
import {authorNow} from '../../../services/Writes';
import {pickPhoto, type Photo} from '../../../utils/device/photos';
import {harmless} from '../../../utils/harmless';
import {Toast} from '../../../utils/Toast';
import {PhotoCutter} from './PhotoCutter';
import {PickPhotoDialog, type PhotoSource, type PickPhotoDialogHandle} from './PickPhotoDialog';
import {saveField} from './saveField';

const SIZE = 400;

/** Changes the student's picture. `dialogs` belongs into the screen; `onPicked` gets the picture before the school has it. */
export function useAvatar(onPicked: (uri: string) => void) {
  const dispatch = useAppDispatch();
  const sheet = useRef<PickPhotoDialogHandle>(null);
  const gate = useRef<AuthorityHandle>(null);
  // 2 stands for the camera and 3 for the library, as the sheet hands them over.
  const [source, setSource] = useState<PhotoSource>(3);
  const [photo, setPhoto] = useState<Photo>();

  // A broken-off choice needs no word.
  const selectImg = (from: number) => pickPhoto(from !== 3).then(setPhoto, harmless);

  async function upload(uri: string) {
    // Taken before the first wait, so that the save belongs to the student who chose the picture.
    // If he has left by then, saveField gives false and the app's avatar stays as it is.
    const author = authorNow();
    setPhoto(undefined);
    onPicked(uri);
    try {
      const {url} = await commonApi.uploadImage(uri);
      if (await saveField('avatar', url, author)) dispatch({type: 'app/modifyAvatar', avatar: url});
    } catch (failure) {
      Toast.showError(failure, 'top');
    }
  }

  const dialogs = (
    <>
      <PickPhotoDialog
        ref={sheet}
        handleClick={(chosen) => {
          setSource(chosen);
          // The gate asks for the kind that it has been given.
          setTimeout(() => void gate.current?.authority(), 0);
        }}
      />
      <AuthorityHoc ref={gate} type={source} handleArgee={selectImg} hideModal={() => sheet.current?.showOrDismiss(false)} />
      {photo && <PhotoCutter photo={photo} size={SIZE} onDone={(uri) => void upload(uri)} onCancel={() => setPhoto(undefined)} />}
    </>
  );
  return {dialogs, open: () => sheet.current?.showOrDismiss(true)};
}
