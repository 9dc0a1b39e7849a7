/*
 * Shows two horizontal rows of home page cards, one of question bank subjects and one of
 * recommended teachers. The cards get their position as index, and pressing one does nothing.
 */
import {ScrollView} from 'react-native';

import {QuestionHomeItem, TeachersRecommendedItem} from '../../components/HomeComponent';
import {appConfig} from '../../utils/request/appConfig';
import {State} from '../State';

const subjects = ['初级会计实务', '经济法基础', '财务管理', '税法'];
/**
 * The order matters: the picture is chosen by index + 1, so the first entry gets
 * teacher-1-card.png and a third would need teacher-3-card.png.
 */
const teachers = ['林老师：把准则讲成故事', '周老师：三步拿下长投'];

export default function HomeCardsEntry() {
  return (
    <>
      <State name="题库科目">
        <ScrollView horizontal contentContainerStyle={{paddingHorizontal: 16}}>
          {subjects.map((name, index) => (
            <QuestionHomeItem key={name} item={{name}} index={index} onPress={() => undefined} />
          ))}
        </ScrollView>
      </State>
      <State name="推荐老师">
        <ScrollView horizontal contentContainerStyle={{paddingHorizontal: 16}}>
          {teachers.map((name, index) => (
            <TeachersRecommendedItem
              key={name}
              item={{name, ad_image: `${appConfig.BASE_URL}/static/pictures/teacher-${index + 1}-card.png`, comment: '讲解清楚，重点突出'}}
              index={index}
              onPress={() => undefined}
            />
          ))}
        </ScrollView>
      </State>
    </>
  );
}
