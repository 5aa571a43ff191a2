import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { TopicTag } from '@/components/decor/TopicTag';

function Topics({ onPress }: { onPress: () => void }) {
  const [topics, setTopics] = useState(['#一#', '#二#', '#三#']);
  return topics.map((topic, place) => (
    <TopicTag
      key={topic}
      content={topic}
      onPress={onPress}
      onClose={() => setTopics(topics.toSpliced(place, 1))}
    />
  ));
}

test('closing two chips in a row removes these two, and presses neither', () => {
  const onPress = jest.fn();
  render(<Topics onPress={onPress} />);
  fireEvent.press(screen.getAllByLabelText('移除')[0]);
  fireEvent.press(screen.getAllByLabelText('移除')[0]);
  expect(screen.getByText(/#/)).toHaveTextContent('#三#');
  expect(onPress).not.toHaveBeenCalled();
});
