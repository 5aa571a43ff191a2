import { getPetFeatureBgSource } from '@/components/build/getPetFeatureBgSource';
import { ImageWithBg } from '@/components/build/ImageWithBg';
import { ws } from '@/core/scale';

interface FeatureIconProps {
  id?: string | number;
  icon?: string;
  /** Design points. */
  size: number;
}

/** A pet feature's icon in the frame of its kind. */
export function FeatureIcon({ id = '', icon, size }: FeatureIconProps) {
  const inner = ws(size * (26 / 32));
  return (
    <ImageWithBg
      bgSource={getPetFeatureBgSource(id)}
      source={icon ? { uri: icon } : undefined}
      wrapperStyle={{ width: ws(size), height: ws(size) }}
      imgStyle={{ width: inner, height: inner, borderRadius: inner / 2 }}
    />
  );
}
