import { sendAppFeedback } from '@/data/support/sendFeedback';
import { useKeptText } from '@/hooks/useKeptText';

import { FormField } from '../FormField';
import { FeedbackForm, SectionTitle } from './FeedbackForm';

export function FeedbackAppScreen() {
  const [contact, setContact] = useKeptText('contact');
  return (
    <FeedbackForm
      title="意见反馈"
      section="Tarnel意见反馈"
      placeholder="你的想法会帮助我们共同建设更好的冒险者Tarnel！"
      onSend={(feedback) => sendAppFeedback(feedback, contact)}
    >
      <SectionTitle>您的手机号/邮箱（非必填）</SectionTitle>
      <FormField
        aria-label="您的手机号/邮箱"
        placeholder="请输入您的手机号/邮箱"
        value={contact}
        onChangeText={setContact}
      />
    </FeedbackForm>
  );
}
