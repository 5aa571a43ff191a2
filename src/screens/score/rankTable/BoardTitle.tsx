import { PickerLabel } from '@/components/form/PickerLabel';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export interface BoardOption {
  id: number;
  text: string;
}

interface BoardTitleProps {
  sheetTitle: string;
  options: BoardOption[];
  value: number;
  onChange: (id: number) => void;
}

/** A header title that opens a choice of boards. */
export function BoardTitle({ sheetTitle, ...picker }: BoardTitleProps) {
  return (
    <PickerLabel
      {...picker}
      title={sheetTitle}
      valueKey="id"
      labelOf={({ text }) => text}
      arrow="boxed"
      arrowSize={ws(10)}
      arrowColor={styleConfig.text.color.$label}
      textProps={{ textSize: 'xl' }}
      style={{ gap: ws(8) }}
    />
  );
}
