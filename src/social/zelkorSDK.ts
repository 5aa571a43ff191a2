import { SocialZelkorNet } from './sdk/SocialZelkorNet';

/** The app's one link to the social service. */
export const zelkorSDK = SocialZelkorNet.getInstance();

/** Its chat module, which holds the official mail box. */
export const ingamechatV4 = zelkorSDK.inGameChat;
