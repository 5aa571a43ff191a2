import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const source = { uri: samplePicture('screen/start.jpg') };
const box = { width: ws(100), height: ws(100), backgroundColor: '#1d1a16' };

export function DFastImagePage() {
  return (
    <Samples>
      <Sample label="cover / contain / stretch" row>
        <DFastImage source={source} style={box} />
        <DFastImage source={source} resizeMode={DFastImage.resizeMode.contain} style={box} />
        <DFastImage source={source} resizeMode={DFastImage.resizeMode.stretch} style={box} />
      </Sample>
      <Sample label="审核中 / 未通过 / 加载失败" row>
        {['under-review', 'refused', 'missing'].map((name) => (
          <DFastImage
            key={name}
            source={{ uri: samplePicture(`../files/${name}.jpg`) }}
            style={box}
          />
        ))}
      </Sample>
    </Samples>
  );
}
