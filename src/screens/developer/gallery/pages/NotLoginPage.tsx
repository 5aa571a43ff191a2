import { NotLogin } from '@/components/NotLogin';

export function NotLoginPage() {
  return <NotLogin />;
}
