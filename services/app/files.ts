import { uploadTicket } from '../media/uploads';
import { ok, withPlayer, type Commands } from './command';

export const fileCommands: Commands = {
  filepicker_token: withPlayer(({ world }) => ok(uploadTicket(world, 'reviewed'))),
  filepicker_token_bd: withPlayer(({ world }) => ok(uploadTicket(world, 'open'))),
};
