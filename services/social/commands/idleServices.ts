import type { Call, CommandTable } from '../call';

// Chat channels, friends and the relay: the app doesn't use them, the client library offers them. They reply with empty
// data.

const channel = (call: Call) => {
  const named = call.payload.channelInfo as { channelId?: string } | undefined;
  const channelId = named?.channelId || call.text('channelId') || `channel-${call.aid}`;
  return { channelInfo: { channelId, uids: [call.aid, ...call.list<string>('targets')] } };
};

export const chatCommands: CommandTable = {
  49: channel,
  53: () => ({ channelInfo: [], nextCursor: -1 }),
  61: channel,
  161: channel,
};

const nobody = () => ({ total: 0, friends: [], next_cursor: -1 });

export const friendCommands: CommandTable = {
  29: () => ({ invitations: [], next_cursor: -1 }),
  43: nobody,
  101: () => ({ users: [], custom_extra: [] }),
  105: nobody,
};

/** A relayed HTTP request; the stand-in sends it nowhere. */
export const relayedReply = () => ({
  response_body: Buffer.from(JSON.stringify({ code: 200 })).toString('base64'),
});
