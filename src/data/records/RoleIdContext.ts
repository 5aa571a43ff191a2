import { createContext } from 'react';

import { Career } from '@/core/enums/career';
import type { RoleDataType } from '@/core/records/roleData';

export interface ViewedRole {
  /** The role's uid; absent for a player without a role. */
  roleId?: number;
  gender?: '男' | '女';
  career?: number;
  type: RoleDataType;
  /** The owner of the role, for type "other" only. */
  appuid?: number;
}

/** Whose records the views below it show. */
export const RoleIdContext = createContext<ViewedRole>({
  roleId: -1,
  gender: '男',
  career: Career.CAREER_HOLGARTH,
  type: 'my',
});
