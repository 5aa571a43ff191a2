/*
 * Merges four tables of welfare commands into one; if two share a name, the later spread wins.
 */
import type { Commands } from '../command';
import { checkInCommands } from './checkIn';
import { gameRewardCommands } from './gameRewards';
import { inviteCommands } from './invite';
import { weekShareCommands } from './weekShare';

export const welfareCommands: Commands = {
  ...checkInCommands,
  ...weekShareCommands,
  ...inviteCommands,
  ...gameRewardCommands,
};
