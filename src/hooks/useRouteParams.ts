import { useRoute } from '@react-navigation/native';

import type { RootParamList } from '@/core/routeParams';
import type { RouteName, ROUTES } from '@/core/routes';

type Declared<Name extends RouteName> = NonNullable<RootParamList[Name]>;

/** A link can leave out any parameter, and brings the others as untrusted strings. */
type Received<Name extends RouteName> = Name extends unknown
  ? (typeof ROUTES)[Name] extends { path: string }
    ? Partial<Declared<Name>>
    : Declared<Name>
  : never;

const NONE = {};

/** The parameters of the screen that the caller is rendered in: `useRouteParams<'topicScreen'>()`. */
export const useRouteParams = <Name extends RouteName>() =>
  (useRoute().params ?? NONE) as Received<Name>;
