import {useState} from 'react';

import {ChoiceSheet} from '../../../components/ChoiceSheet';
import {Row, Rows} from '../../../components/Rows';
import {AppSet} from '../../../host/AppSet';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';

/** Builds for testing can talk to either server. */
export function ServerSwitch() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  const handleToggleBaseUrl = async (isProduct: boolean) => {
    // Without an address for tests the store refuses, and the host hears of the choice all the same.
    await Storage.set('DEV_DEPENDENCIES_URL', isProduct ? appConfig.BASE_URL_Product : appConfig.BASE_URL_Dev).catch(harmless);
    void AppSet.toggleNativeBaseUrl?.({development: isProduct ? 0 : 1});
    close();
  };
  return (
    <>
      <Rows>
        <Row label="版本切换" onPress={() => setVisible(true)} />
      </Rows>
      <ChoiceSheet
        hasCancel
        label="版本切换"
        isVisible={isVisible}
        onClose={close}
        choices={[
          {label: '测试服', onPress: () => void handleToggleBaseUrl(false)},
          {label: '正式服', onPress: () => void handleToggleBaseUrl(true)},
        ]}
      />
    </>
  );
}
