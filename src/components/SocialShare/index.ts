export {ShareDialog, type ShareDialogRef} from './ShareDialog';
export {shareCreate} from './shareLink';
export {SocialShare} from './SocialShare';
export {SocialShareItem} from './SocialShareItem';
