import { useQuery, type Query, type QueryFilters } from '@tanstack/react-query';
import { useContext } from 'react';

import { dropNulls } from '@/core/listOf';
import { queryClient } from '@/core/queries';
import { optionalData } from '@/core/replyData';
import { basePost } from '@/core/request';

import { RoleIdContext, type ViewedRole } from './RoleIdContext';

/** The two forms of a command: for the player's own role, and for somebody else's. */
export interface CommandPair {
  my: string;
  other: string;
}

/** A command that serves both; only its `appuid` differs. */
export const forBoth = (command: string): CommandPair => ({ my: command, other: command });

/**
 * The request of a pair for one role. `fetch` resolves to the reply's data, or to null when the
 * server has nothing to show; it rejects for a refusal, so that a failure never reads as "empty".
 */
export function roleRequest<Data>(
  pair: CommandPair,
  { roleId, type, appuid }: ViewedRole,
  params?: object,
  /** For lists whose nulls count: an empty place, or a row of a full page. Elsewhere they are dropped. */
  keepsNulls = false,
) {
  const url = type === 'other' ? pair.other : pair.my;
  const body = { uid: roleId, ...(type === 'other' && { appuid: appuid ?? 0 }), ...params };
  return {
    queryKey: [url, body] as const,
    /** `page` is sent too, but is no part of the key. */
    fetch: async (page?: object): Promise<Data | null> => {
      const data = optionalData(await basePost<Data | null>({ url, data: { ...body, ...page } }));
      return keepsNulls ? data : dropNulls(data);
    },
  };
}

export interface RoleQueryOptions {
  /** Default: the role of `RoleIdContext`. */
  role?: ViewedRole;
  /** Further fields of the request. */
  params?: object;
  enabled?: boolean;
  staleTime?: number;
  keepsNulls?: boolean;
  /** Not sent: a reply that was cached under another version is not used. */
  version?: number;
}

/** Sends the form of a command that fits the viewed role. The reply is cached by role and `params`. */
export function useRoleQuery<Data>(
  pair: CommandPair,
  { role, params, enabled = true, staleTime, keepsNulls, version }: RoleQueryOptions = {},
) {
  const contextRole = useContext(RoleIdContext);
  const viewed = role ?? contextRole;
  const { queryKey, fetch } = roleRequest<Data>(pair, viewed, params, keepsNulls);
  return useQuery({
    queryKey: version === undefined ? queryKey : [...queryKey, version],
    queryFn: () => fetch(),
    enabled: enabled && !!viewed.roleId,
    staleTime,
  });
}

/** Loads again what is on screen of a role's battle records: all but the sheet and the collections ("avatar_…"). */
export async function reloadRecords(roleId: number) {
  const shown: QueryFilters = {
    type: 'active',
    predicate: ({ queryKey: [command, body] }) =>
      (body as { uid?: number } | undefined)?.uid === roleId &&
      !String(command).startsWith('avatar_'),
  };
  await queryClient.refetchQueries(shown, { cancelRefetch: false });
  const queries = queryClient.getQueryCache().findAll(shown);
  // A badge is none of the figures that the player reloads.
  const isFailed = ({ state, queryKey: [command] }: Query) =>
    state.status === 'error' && !String(command).endsWith('_reddot');
  return { isError: queries.some(isFailed) };
}
