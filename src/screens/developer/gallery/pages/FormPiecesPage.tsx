import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { PickerLabel } from '@/components/form/PickerLabel';
import { PublishButton } from '@/components/form/PublishButton';
import { RoleSwitch } from '@/components/role/RoleSwitch';
import { styleConfig } from '@/components/theme/styleConfig';
import { getStrCharacterLength } from '@/core/format/text';
import { ws } from '@/core/scale';
import { useOneAtATime } from '@/hooks/useOneAtATime';

import { Sample, Samples } from '../Samples';

const BOARDS = ['单人秘境', '双人秘境', '四人秘境'].map((text, id) => ({ id, text }));

export function FormPiecesPage() {
  const [board, setBoard] = useState(0);
  const [title, setTitle] = useState('霜喉峡谷速刷冰法配装');
  const [text, setText] = useState('');
  const { run, isBusy } = useOneAtATime();
  const publish = () => void run(() => new Promise((done) => setTimeout(done, 1500)));
  const picker = {
    options: BOARDS,
    valueKey: 'id',
    labelOf: (option: (typeof BOARDS)[number]) => option.text,
    value: board,
    onChange: setBoard,
  } as const;
  return (
    <Samples>
      <Sample label="PickerLabel" row>
        <PickerLabel {...picker} title="选择排行榜" />
        <PickerLabel {...picker} arrow="boxed" arrowSize={ws(10)} textProps={{ textSize: 'xl' }} />
      </Sample>
      <Sample label="CountedInput">
        <CountedInput
          value={title}
          onChangeText={setTitle}
          limit={14}
          lengthOf={getStrCharacterLength}
          boxStyle={styles.box}
        />
        <CountedInput
          multiline
          placeholder="添加配装描述..."
          value={text}
          onChangeText={setText}
          limit={1500}
          boxStyle={[styles.box, styles.tall]}
        />
      </Sample>
      <Sample label="PublishButton, RoleSwitch" row>
        <PublishButton isActive={false} isBusy={isBusy} onPress={publish} />
        <PublishButton isActive isBusy={isBusy} onPress={publish} />
        <RoleSwitch form="score" />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  box: { padding: ws(10), backgroundColor: styleConfig.background.$dark },
  tall: { height: ws(100) },
});
