import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { CheckIcon } from '@/components/icons/marks';
import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { getBaseUrl } from '@/core/request';
import { ws } from '@/core/scale';
import {
  BASE_URL_DEV,
  BASE_URL_PRE,
  BASE_URL_PROD,
  BASE_URL_QEB,
  BASE_URL_STAGING,
  BASE_URL_TEST,
} from '@/core/settings';
import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_BASEURL } from '@/core/storageKeys';

const ENVIRONMENTS = [
  { label: '开发环境', url: BASE_URL_DEV },
  { label: '测试环境', url: BASE_URL_TEST },
  { label: '审核环境', url: BASE_URL_STAGING },
  { label: 'pre环境', url: BASE_URL_PRE },
  { label: '调试用正式环境', url: BASE_URL_PROD },
  { label: 'qeb开发环境', url: BASE_URL_QEB },
  { label: 'lan开发环境', url: BASE_URL_QEB },
];

async function switchTo(url: string): Promise<void> {
  await setStorageItem(STORAGE_KEY_BASEURL, url);
  await reloadAppAsync();
}

/** Points a test build at another app server. */
export function EnvironmentSwitch() {
  const [isOpen, setIsOpen] = useState(false);
  const [current, setCurrent] = useState('');
  useEffect(() => void getBaseUrl().then(setCurrent), []);
  const label = ENVIRONMENTS.find(({ url }) => url === current)?.label;

  return (
    <>
      <DButton
        type="cancel"
        accessibilityLabel="Choose Service"
        wrapperStyle={styles.button}
        onPress={() => setIsOpen(true)}
      >
        {label ?? '切换环境'}
      </DButton>
      <SelectActionsheet
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        title="切换环境"
        options={ENVIRONMENTS}
        valueKey="label"
        renderItem={({ label: name, url }) => (
          <>
            <Text style={styles.name}>{name}</Text>
            {url === current && <CheckIcon size={ws(18)} color={styleConfig.text.color.$black} />}
          </>
        )}
        onChange={(_label, { url }) => void switchTo(url)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: ws(156), marginVertical: ws(8) },
  name: { flex: 1, color: styleConfig.text.color.$black },
});
