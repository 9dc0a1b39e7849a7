/*
 * Shows a live's handout and puts a button in the header whose meaning depends on isFree. Without
 * it, the button hands the course to the host's download page; with it, the button opens the Offer
 * dialog, whose picture and text come from a separate request for the room. The handout doesn't
 * wait for that request. Handout and Offer each keep their failures to themselves, one as a text
 * in place of the document, the other as a toast.
 */
import {useState} from 'react';
import {Image, Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {HeaderButton} from '../../components/HeaderButton';
import {Dialog} from '../../components/Overlay/Dialog';
import {Page} from '../../components/Page';
import {PdfView} from '../../components/PdfView';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {AppSet} from '../../host/AppSet';
import {LiveShow} from '../../host/LiveShow';
import {liveApi} from '../../services/liveApi';
import {downloadPng} from '../../shared/festival/HomeConfigUtils';
import {localPicture} from '../../utils/device/pictureFiles';
import {keepPicture} from '../../utils/device/viewPicture';
import {harmless} from '../../utils/harmless';
import {Toast} from '../../utils/Toast';
import {handoutAddress} from './handoutAddress';

/** A live's handout. "缓存" leads to the course's downloads; a free live offers more material in its place. */
export default function Pdf() {
  const {url, isFree, courseId = '', courseName, courseImg, liveId} = useParams<'Pdf'>();
  const [isOpen, setOpen] = useState(false);
  const isForAll = Boolean(isFree);
  const id = Number(liveId) || 0;
  // Asked for a free live with a usable id alone. Until it brings a picture, the ?? {} below
  // leaves picture undefined, and a free live has neither button nor dialog.
  const room = useRequest(() => liveApi.appEnterLiveRoom({id}), [id], {enabled: isForAll && id > 0, quiet: true});
  const {receivingInformation: picture, receivingIntro: text} = room.data ?? {};

  const download = () => {
    if (isForAll) return setOpen(true);
    const course = {courseId: String(courseId), courseImg, courseName, type: 'pdf' as const};
    // The host may lack this operation, and then the optional call gives undefined.
    // Promise.resolve turns that, a plain value or a promise into something that has a catch.
    void Promise.resolve(LiveShow.openLiveVideoOrPdfDownload?.(course)).catch(harmless);
  };
  return (
    <Page isFixed title="预览" action={(!isForAll || Boolean(picture)) && <HeaderButton label="缓存" onPress={download} />}>
      <Handout key={url} address={id > 0 && url ? handoutAddress(url) : ''} />
      {picture && <Offer isOpen={isOpen} picture={picture} text={text} onClose={() => setOpen(false)} />}
    </Page>
  );
}

function Handout({address}: {address: string}) {
  // Once set, this stays set for the life of the component; the key={url} in Pdf gives another
  // handout a fresh start. The address is empty when the url is missing or the live's id is 0.
  const [hasFailed, setFailed] = useState(false);
  if (!address) return <EmptyTip text="暂无课件" />;
  if (hasFailed) return <EmptyTip text="课件打开失败，请稍后再试" />;
  // Only Android's host has a reader of its own.
  return <PdfView url={address} onError={() => setFailed(true)} onPagePress={(file, page) => void AppSet.goLookPdf?.(file, page)} />;
}

/** How to get the material that goes with a free live. */
function Offer({isOpen, picture, text, onClose}: {isOpen: boolean; picture: string; text?: string; onClose: () => void}) {
  const styles = useStyles();
  // The picture is downloaded first, then turned into a local one and kept. A rejection at either
  // await skips the success toast and ends in the catch.
  const save = async () => {
    try {
      await keepPicture(localPicture(await downloadPng(picture)));
      Toast.show({text: '保存成功'});
    } catch {
      Toast.show({text: '保存失败'});
    }
    // Stands after the try, so the dialog closes whether or not the picture was saved.
    onClose();
  };
  return (
    <Dialog visible={isOpen} label="领取资料" style={styles.card} onBackdropPress={onClose} onBackButtonPress={onClose}>
      <Text style={styles.text}>{text}</Text>
      <Image source={{uri: picture}} style={styles.picture} />
      <WideButton label="保存图片" style={styles.button} onPress={save} />
    </Dialog>
  );
}

/**
 * The card's 280 less 24 of padding on both sides leaves 232, which the button fills by stretching
 * against the card's centring.
 */
const useStyles = createStyles({
  card: {alignItems: 'center', gap: 16, width: 280, padding: 24},
  text: {fontSize: 15, lineHeight: 22, textAlign: 'center', color: shades.text},
  picture: {width: 144, height: 144},
  button: {alignSelf: 'stretch'},
});
