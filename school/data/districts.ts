/*
 * Unfolds a compact table of provinces, cities and space-separated districts into the tree of the
 * app's `Province` type.
 */
import type {Province} from '../../src/services/appApi.ts';

const places: Record<string, Record<string, string>> = {
  北京市: {北京市: '东城区 西城区 朝阳区 海淀区 丰台区 石景山区 通州区 昌平区 大兴区'},
  上海市: {上海市: '黄浦区 徐汇区 长宁区 静安区 普陀区 虹口区 杨浦区 浦东新区 闵行区'},
  广东省: {
    广州市: '越秀区 海珠区 荔湾区 天河区 白云区 黄埔区 番禺区',
    深圳市: '福田区 罗湖区 南山区 盐田区 宝安区 龙岗区',
    佛山市: '禅城区 南海区 顺德区 三水区 高明区',
  },
  江苏省: {南京市: '玄武区 秦淮区 建邺区 鼓楼区 浦口区 江宁区', 苏州市: '姑苏区 虎丘区 吴中区 相城区 吴江区'},
  浙江省: {杭州市: '上城区 拱墅区 西湖区 滨江区 萧山区 余杭区', 宁波市: '海曙区 江北区 镇海区 北仑区 鄞州区'},
  四川省: {成都市: '锦江区 青羊区 金牛区 武侯区 成华区 高新区', 绵阳市: '涪城区 游仙区 安州区'},
  湖北省: {武汉市: '江岸区 江汉区 硚口区 汉阳区 武昌区 洪山区', 宜昌市: '西陵区 伍家岗区 点军区'},
  陕西省: {西安市: '新城区 碑林区 莲湖区 雁塔区 未央区', 咸阳市: '秦都区 渭城区'},
};

export function districts(): Province[] {
  // Counts on across all provinces, so that a district's number is unique: Beijing takes 1 to 9
  // and Shanghai starts at 10. Each call starts again and gives the same numbers.
  let id = 0;
  return Object.entries(places).map(([name, cities]) => ({
    name,
    children: Object.entries(cities).map(([city, names]) => ({
      name: city,
      children: names.split(' ').map((district) => ({id: (id += 1), name: district})),
    })),
  }));
}
