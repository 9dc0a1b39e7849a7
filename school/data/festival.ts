import type {SchoolState} from '../state.ts';

const tab = (name: string, picture: string) => ({
  name,
  picture: `/static/festival/${picture}.png`,
  pictureSelect: `/static/festival/${picture}-select.png`,
});

/** Opens the school in a festival: with an advert at the start and dressed tabs. */
export function celebrate(state: SchoolState) {
  state.advert = {id: 8, picture: '/static/festival/advert.png', url: '/i/festival'};
  state.skin = {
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
