import { images } from '@/assets/images';

const FIRST = [71524, 71525, 71526];
const THIRD = [71501, 71503, 71513, 71515, 71517, 71519, 71521, 71523];

/** The frame behind the icon of a pet's feature. */
export function getPetFeatureBgSource(featureId: number | string) {
  const id = Number(featureId);
  if (FIRST.includes(id)) return images['pet/bg_feature_1'].source;
  return images[THIRD.includes(id) ? 'pet/bg_feature_3' : 'pet/bg_feature_2'].source;
}
