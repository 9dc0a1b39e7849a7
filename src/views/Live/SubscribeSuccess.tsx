/*
 * Loads one reservation by its id and confirms it with a countdown, a code to scan, the live's
 * title and recommended courses. SubscribeSuccess owns the request and mounts Reservation once
 * there is a record, so Reservation can work out its first state from it. The countdown is drawn
 * while isAhead holds; LiveCountDown ends it through its callback, and nothing turns it on again.
 * pictureOf decides whether the code is a finished image or one made by the QR service.
 */
import dayjs from 'dayjs';
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {publicLiveApi, type SubscribeSuccessInfo} from '../../services/publicLiveApi';
import {TimeUtil} from '../../utils/dates/TimeUtil';
import {appConfig} from '../../utils/request/appConfig';
import {LiveCountDown} from './LiveCountDown';

const TITLE = '预约成功';
/**
 * The promotion_type with which image_url is shown as it comes; with another one the picture is
 * built from dynamic_qrcode.
 */
const READY = 2;

/** Tells that a live is reserved, how long it is until then, and where the student gets reminded. */
export default function SubscribeSuccess() {
  const {id = 0} = useParams<'SubscribeSuccess'>();
  // Without an id the default 0 keeps the request from being sent, and the page stays with
  // LoadState.
  const read = useRequest(() => publicLiveApi.getSubscribeSuccessInfo({id}), [id], {enabled: Number(id) > 0});
  if (!read.data) return <LoadState {...read} title={TITLE} />;
  // isAhead is worked out on mount alone, so another id needs a new Reservation to judge its own
  // start.
  return <Reservation key={id} info={read.data} />;
}

function Reservation({info}: {info: SubscribeSuccessInfo}) {
  const styles = useStyles();
  // A record without the list counts as one with no courses, and the second card is left out.
  const {title, recommend_product_list: courses = []} = info;
  // dayjs takes milliseconds, so the factor of 1000 means that start_minutes counts seconds,
  // whatever its name says: 60 stands for one minute after the epoch, not an hour. The text is in
  // the phone's own time zone, and both getTimeExp1 and LiveCountDown get it in this form.
  const start = dayjs(info.start_minutes * 1000).format('YYYY-MM-DD HH:mm:ss');
  // Neither kind of picture need be there, and then the white frame is left out too. The Boolean
  // around it below matters, since React Native refuses a bare text, even an empty one, as a child
  // of a View.
  const picture = pictureOf(info);
  // Compared with the phone's clock once, on mount; type 2 is the result that counts as still
  // ahead. A live that has already begun thus never shows the countdown.
  const [isAhead, setAhead] = useState(() => TimeUtil.getTimeExp1(start, Date.now()).type === 2);
  return (
    <Page title={TITLE}>
      <View style={styles.head}>
        <Icon type="Ionicons" name="checkmark-circle" style={styles.tick} />
        <Text style={styles.done}>预约成功</Text>
      </View>
      <Card style={styles.card}>
        {isAhead && (
          <View style={styles.countdown}>
            <Icon type="Ionicons" name="time-outline" style={styles.clock} />
            <Text style={styles.text}>距离本次直播还剩 :</Text>
            <LiveCountDown startTime={start} onStopLiveAction={() => setAhead(false)} />
          </View>
        )}
        {Boolean(picture) && (
          <View style={styles.frame}>
            <Image aria-label="二维码" source={{uri: picture}} style={styles.code} />
          </View>
        )}
        <Text style={styles.text}>{title}</Text>
      </Card>
      {courses.length > 0 && (
        <Card>
          <Text role="heading" style={styles.title}>
            推荐课程
          </Text>
          <View style={styles.courses}>
            {courses.map((course) => (
              <View key={course.id} style={styles.course}>
                <Image source={{uri: course.image}} style={styles.cover} />
                <Text numberOfLines={1} style={styles.name}>
                  {course.title}
                </Text>
              </View>
            ))}
          </View>
        </Card>
      )}
    </Page>
  );
}

/** The address in the code comes encoded as its maker wants it. */
const pictureOf = ({promotion_type, image_url, dynamic_qrcode}: SubscribeSuccessInfo) =>
  promotion_type === READY ? image_url : dynamic_qrcode && `${appConfig.QR_SERVICE_URL}/logo?url=${dynamic_qrcode}`;

/**
 * Two courses of 48 percent fill a row, with the remaining 4 percent as the gap between them, and
 * a third wraps to the next row. The code's frame is a fixed white instead of a shade, which
 * leaves a light margin of 10 around the 132 wide code.
 */
const useStyles = createStyles({
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 12},
  tick: {fontSize: 30, color: shades.right},
  done: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: shades.text},
  card: {alignItems: 'center', gap: 14, paddingVertical: 20},
  countdown: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 20, backgroundColor: shades.inset},
  clock: {fontSize: 16, color: shades.accentText},
  text: {fontSize: 13, lineHeight: 19, color: shades.softText},
  frame: {padding: 10, borderRadius: 10, backgroundColor: 'white'},
  code: {width: 132, height: 132},
  title: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  courses: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12, marginTop: 12},
  course: {width: '48%'},
  cover: {width: '100%', aspectRatio: 152 / 87, borderRadius: 8},
  name: {marginTop: 6, fontSize: 13, lineHeight: 19, color: shades.text},
});
