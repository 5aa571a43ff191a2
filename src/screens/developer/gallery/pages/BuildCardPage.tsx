import { useQuery } from '@tanstack/react-query';

import { PreviewContent } from '@/components/build/PreviewContent/PreviewContent';
import { SuitList } from '@/components/build/PreviewContent/Suits';
import { getSimpleBuildInfoByBuildId } from '@/data/builds/commands';

import { Sample, Samples } from '../Samples';

// Builds of the stand-in servers.
const TWO_WEAPONS = 'b58015';
const RANKED = 'r701';

const useSummary = (buildid: string) =>
  useQuery({
    queryKey: ['galleryBuild', buildid],
    queryFn: () => getSimpleBuildInfoByBuildId({ buildid }),
  }).data?.data;

export function BuildCardPage() {
  const posted = useSummary(TWO_WEAPONS);
  const ranked = useSummary(RANKED);
  return (
    <Samples>
      <Sample label="玩家的配装" wide>
        {posted && <PreviewContent buildId={TWO_WEAPONS} buildInfo={posted} />}
        <SuitList suits={posted?.suits} />
      </Sample>
      <Sample label="排行榜的配装" wide>
        {ranked && <PreviewContent isBdRank buildId={RANKED} buildInfo={ranked} />}
      </Sample>
    </Samples>
  );
}
