// Written by `npm run art`. Sizes are design points; the files hold three pixels for each.

import type { Picture } from './images';

/**
 * Gives the campaign artwork fixed keys with sizes, so callers can lay a picture out before it is
 * decoded. Pictures that stand in for one another share a size: five titles are 105 by 27,
 * title-jingxuan and title-renqi are 339 by 30, the two step labels are 115 by 35, and making and
 * timeout are 339 by 149. The folder name "specailTopic" is spelled alike in key and path.
 * Renaming the folder alone stops the bundler from resolving the file, while renaming a key alone
 * breaks the callers that look it up.
 */
export const campaignImages = {
  'bdAct/title-jiangli': {
    source: require('./images/bdAct/title-jiangli.webp'),
    width: 105,
    height: 27,
  },
  'bdAct/title-time': { source: require('./images/bdAct/title-time.webp'), width: 105, height: 27 },
  'bdAct/title-make': { source: require('./images/bdAct/title-make.webp'), width: 105, height: 27 },
  'bdAct/title-vote': { source: require('./images/bdAct/title-vote.webp'), width: 105, height: 27 },
  'bdAct/title-rule': { source: require('./images/bdAct/title-rule.webp'), width: 105, height: 27 },
  'bdAct/title-jingxuan': {
    source: require('./images/bdAct/title-jingxuan.webp'),
    width: 339,
    height: 30,
  },
  'bdAct/title-renqi': {
    source: require('./images/bdAct/title-renqi.webp'),
    width: 339,
    height: 30,
  },
  'bdAct/step-picture': {
    source: require('./images/bdAct/step-picture.webp'),
    width: 115,
    height: 35,
  },
  'bdAct/step-description': {
    source: require('./images/bdAct/step-description.webp'),
    width: 115,
    height: 35,
  },
  'bdAct/making': { source: require('./images/bdAct/making.webp'), width: 339, height: 149 },
  'bdAct/timeout': { source: require('./images/bdAct/timeout.webp'), width: 339, height: 149 },
  'bdAct/coming': { source: require('./images/bdAct/coming.webp'), width: 56, height: 56 },
  'bdAct/dot': { source: require('./images/bdAct/dot.webp'), width: 20, height: 20 },
  'bdAct/reward-band': {
    source: require('./images/bdAct/reward-band.webp'),
    width: 339,
    height: 58,
  },
  'bdAct/arrow': { source: require('./images/bdAct/arrow.webp'), width: 14, height: 12 },
  'bdAct/best': { source: require('./images/bdAct/best.webp'), width: 57, height: 16 },
  'specailTopic/squad': {
    source: require('./images/specailTopic/squad.webp'),
    width: 40,
    height: 40,
  },
  'specailTopic/rule-label': {
    source: require('./images/specailTopic/rule-label.webp'),
    width: 140,
    height: 27,
  },
} satisfies Record<string, Picture>;
