import { useRef } from 'react';

import { showToast } from '@/core/toast';
import { sendEquipmentFeedback, type Feedback } from '@/data/support/sendFeedback';

import { FeedbackForm } from './FeedbackForm';

export function EquipmentFeedbackScreen() {
  const lastSent = useRef('');

  const send = async (feedback: Feedback) => {
    if (feedback.msg === lastSent.current) {
      showToast('冒险者的反馈已收到了');
      return false;
    }
    const hasArrived = await sendEquipmentFeedback(feedback);
    if (hasArrived) lastSent.current = feedback.msg;
    return hasArrived;
  };

  return (
    <FeedbackForm
      title="异常数据反馈"
      section="反馈内容"
      placeholder="如果您发现游戏资料数据库中有任何纰漏，均可反馈给我们。我们将尽快核实并修复。感谢您为Tarnel共建做出的努力！"
      onSend={send}
    />
  );
}
