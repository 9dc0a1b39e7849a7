/*
 * Dresses the school by writing an advert and a skin into the state that it is given, in place and
 * without a return value. Small helpers turn bare picture names into paths, so each name must
 * match a file in the festival folder.
 */
import type {SchoolState} from '../state.ts';

const file = (name: string) => `/static/festival/${name}.png`;
const menu = (name: string, picture: string) => ({name, picture: file(picture)});
/**
 * Needs two pictures for each tab: `home` leads to `home.png` and `home-select.png`.
 */
const tab = (name: string, picture: string) => ({name, picture: file(picture), pictureSelect: file(`${picture}-select`)});

/** Opens the school in a festival: with an advert at the start, and the tabs and Home dressed. */
export function celebrate(state: SchoolState) {
  state.advert = {id: 8, picture: file('advert'), url: '/i/festival'};
  // Replaces a skin set earlier as a whole instead of merging; each part repeats its key as
  // `name`.
  state.skin = {
    homeTop: {
      name: 'homeTop',
      fontColor: '#D9513F',
      festivalConfigArray: [
        menu('精选好课', 'menu-lessons'),
        menu('每日一练', 'menu-practice'),
        menu('问答指南', 'menu-questions'),
        menu('考试资讯', 'menu-news'),
        menu('模考大赛', 'menu-contest'),
      ],
    },
    homeTopBg: {name: 'homeTopBg', color: '#C9252B', festivalConfigArray: [{picture: file('header')}]},
    homeSwiperBg: {name: 'homeSwiperBg', festivalConfigArray: [{picture: file('banner')}]},
    homeTopAdvert: {name: 'homeTopAdvert', url: '/i/festival', festivalConfigArray: [{picture: file('strip')}]},
    activityCornerMarker: {name: 'activityCornerMarker', festivalConfigArray: [{picture: file('corner')}]},
    bottomNavigation: {
      name: 'bottomNavigation',
      fontColor: '#A56A54',
      fontColorSelect: '#E23D2E',
      nightFontColor: '#C9A497',
      nightFontColorSelect: '#FF8A73',
      festivalConfigArray: [tab('首页', 'home'), tab('消息', 'messages'), tab('学习', 'study'), tab('我的', 'my')],
    },
  };
}
