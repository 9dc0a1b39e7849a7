import type {LiveInfo, LiveRoomAccess} from '../src/services/liveApi.ts';
import {lives} from './data/lives.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';

/** The way into a room, for signed-in students. */
function enter(asked: Asked): LiveRoomAccess {
  const {nickname} = signedIn(asked).info;
  const id = asked.query.id ?? '';
  const live = lives[id] ?? refuse(407, '直播服务暂不可用');
  return {
    title: live.title,
    teacherName: live.nickname,
    livePlatform: live.livePlatform,
    ccId: 'school',
    roomId: `room-${id}`,
    liveId: id,
    viewName: nickname,
    playPass: 'pass',
  };
}

export const liveRooms: Endpoints = {
  'GET /api/v1/edu/live/getLiveInfo': ({query}): LiveInfo | undefined => lives[query.ID ?? ''],
  'GET /api/v1/live/appEnterLiveRoom': enter,
  'GET /new/api/live/getAccessToken': enter,
};
