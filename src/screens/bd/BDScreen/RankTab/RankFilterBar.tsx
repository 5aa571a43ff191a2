import { CareerSelect } from '@/components/build/CareerSelect';
import { PickerLabel } from '@/components/form/PickerLabel';
import { PlayOptionsNew, type BDRankColumn } from '@/core/enums/buildRank';
import { hasCareerFilter, hasPlayTypeFilter, type RankFilter } from '@/data/builds/rankList';

interface RankFilterBarProps {
  column: BDRankColumn;
  filter: RankFilter;
  onChange: (filter: RankFilter) => void;
}

/** The pickers that a column has: career and play type, career alone, or none. */
export function RankFilterBar({ column, filter, onChange }: RankFilterBarProps) {
  if (!hasCareerFilter(column)) return null;
  return (
    <CareerSelect
      hideSort
      curCareer={filter.career}
      updateCurCareer={(career) => onChange({ ...filter, career })}
    >
      {hasPlayTypeFilter(column) && (
        <PickerLabel
          title="选择玩法"
          options={PlayOptionsNew}
          valueKey="id"
          labelOf={({ text }) => text}
          value={filter.playType}
          onChange={(playType) => onChange({ ...filter, playType })}
        />
      )}
    </CareerSelect>
  );
}
