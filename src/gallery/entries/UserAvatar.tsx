/*
 * Shows the avatar without a picture, with one, with a border, and enlarged; the last passes a
 * radius of 32, half its 64, to stay round.
 */
import UserAvatar from '../../components/UserAvatar';
import ImageRes from '../../image/ImageRes';
import {State} from '../State';

export default function UserAvatarEntry() {
  return (
    <State name="没有头像、有头像、有边框、更大" style={{flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6}}>
      <UserAvatar />
      <UserAvatar avatar={ImageRes.default_avatar} />
      <UserAvatar avatar={ImageRes.default_avatar} needBorder />
      <UserAvatar avatar={ImageRes.default_avatar} needBorder style={{width: 64, height: 64, borderRadius: 32}} />
    </State>
  );
}
