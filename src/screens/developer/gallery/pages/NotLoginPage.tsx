import { NotLogin } from '@/components/status/NotLogin';

export function NotLoginPage() {
  return <NotLogin />;
}
