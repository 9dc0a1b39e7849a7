/*
 * Shows the text input that keeps its font size when the system's is enlarged, once empty with a
 * placeholder and once filled. The filled one uses defaultValue, so it can be edited without state
 * here.
 */
import {createStyles} from '../../components/createStyles';
import NoScaleTextInput from '../../components/NoScaleTextInput';
import {shades} from '../../components/shades';
import {State} from '../State';

export default function NoScaleTextInputEntry() {
  const styles = useStyles();
  return (
    <State name="字号不随系统放大" style={{gap: 12, paddingHorizontal: 16}}>
      <NoScaleTextInput style={styles.input} placeholder="请输入手机号码" placeholderTextColor="#999" />
      <NoScaleTextInput style={styles.input} defaultValue="13800001001" />
    </State>
  );
}

const useStyles = createStyles({
  input: {height: 48, paddingHorizontal: 16, borderRadius: 12, fontSize: 15, color: shades.text, backgroundColor: shades.surface},
});
