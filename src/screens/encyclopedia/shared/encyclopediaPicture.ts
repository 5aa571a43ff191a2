import { encyclopediaImages } from '@/assets/encyclopediaImages';

type NameIn<Path> = Path extends `encyclopedia/${infer Name}` ? Name : never;

export const encyclopediaPicture = (name: NameIn<keyof typeof encyclopediaImages>) =>
  encyclopediaImages[`encyclopedia/${name}`].source;
