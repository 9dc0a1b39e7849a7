import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {Text, View} from 'react-native';

const Tabs = createBottomTabNavigator();
const Place = () => (
  <View style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}>
    <Text>Pelimor</Text>
  </View>
);

export default function Tab() {
  return (
    <Tabs.Navigator screenOptions={{headerShown: false}}>
      <Tabs.Screen name="Home" component={Place} options={{title: '首页'}} />
      <Tabs.Screen name="Study" component={Place} options={{title: '学习'}} />
      <Tabs.Screen name="User" component={Place} options={{title: '我的'}} />
    </Tabs.Navigator>
  );
}
