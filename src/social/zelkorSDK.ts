import { SocialZelkorNet } from './sdk/SocialZelkorNet';

/** The app's one link to the social service. */
export const zelkorSDK = SocialZelkorNet.getInstance();
