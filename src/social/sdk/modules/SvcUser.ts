/*
 * Reads, changes and searches user records, and announces push 18 as an event with its `user`
 * field. Commands that answer with one record share a helper that unwraps `client_info`, and the
 * list commands unwrap `users`. Both rely on `ask`, so a reply without a payload rejects.
 */
import { MainCmd } from '../codes';
import { makeSdkLogger } from '../logger';
import { PushModule } from './SocialModule';

export const SvcUserEvent = { USER_UPDATE: 'user_update' } as const;
export type SvcUserEvent = (typeof SvcUserEvent)[keyof typeof SvcUserEvent];

interface UserUpdate {
  name?: string;
  icon?: string;
  national_area?: unknown;
  intro?: string;
  gender?: unknown;
  extra?: unknown;
  config?: unknown;
  config_client?: unknown;
}

interface UserRecord extends UserUpdate {
  config_server?: Record<string, unknown>;
}

const logger = makeSdkLogger('svc-user');

/** The user service's records. */
export class SvcUser extends PushModule<SvcUserEvent> {
  constructor() {
    super(MainCmd.SERVICE_USER, { 18: ['user_update', 'user'] }, logger);
    logger.log('[svc-user] new svc-user');
  }

  login() {
    return this.askClientInfo(1);
  }

  /**
   * Uses `send`, as the reply isn't read and may be null.
   */
  async logout(): Promise<void> {
    await this.send(3);
  }

  getUser(aid: string) {
    return this.askClientInfo(7, { aid });
  }

  async getUserList(aids: string[]) {
    return (await this.ask<{ users: UserRecord[] }>(13, { aids })).users;
  }

  updateUser(record: UserUpdate) {
    // Picking the fields by name keeps others, such as the `config_server` of a fetched record,
    // out of the update.
    const { name, icon, national_area, intro, gender, extra, config, config_client } = record;
    return this.askClientInfo(5, {
      name,
      icon,
      national_area,
      intro,
      gender,
      extra,
      config,
      config_client,
    });
  }

  /**
   * `name` comes last, so `options` can't replace it.
   */
  async searchUser(name: string, options?: object) {
    return (await this.ask<{ users: UserRecord[] }>(15, { ...options, name })).users;
  }

  private async askClientInfo(cmd: number, payload?: object) {
    return (await this.ask<{ client_info: UserRecord }>(cmd, payload)).client_info;
  }
}
