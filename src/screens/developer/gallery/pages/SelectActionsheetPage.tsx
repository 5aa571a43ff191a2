import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Text } from '@/components/Text';
import { careerSelectList, CareerText } from '@/core/enums/career';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

export function SelectActionsheetPage() {
  const [isOpen, setOpen] = useState(false);
  const [career, setCareer] = useState(2);
  return (
    <Samples>
      <Sample label="SelectActionsheet">
        <DButton type="cancel" onPress={() => setOpen(true)}>
          {CareerText[career]}
        </DButton>
      </Sample>
      <SelectActionsheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        title="选择职业"
        options={careerSelectList}
        valueKey="id"
        value={career}
        onChange={(id) => {
          setCareer(id);
          setOpen(false);
        }}
        renderItem={({ id, text }) => (
          <>
            <CareerIcon careerId={id} size={ws(20)} color="#5b4a33" mr={ws(8)} />
            <Text.Black>{text}</Text.Black>
          </>
        )}
      />
    </Samples>
  );
}
