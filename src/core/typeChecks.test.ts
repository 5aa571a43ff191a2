import { EventBus } from '@/core/eventBus';
import type { RouteArgs } from '@/core/routeParams';

// The type check is the test: it fails when one of these lines starts to compile.
test('wrong route parameters and bus events do not compile', () => {
  const open = (..._route: RouteArgs) => {};
  open('topicScreen', { topicName: '秘境' });
  // @ts-expect-error: wrong parameter
  open('topicScreen', { topic: 42 });
  // @ts-expect-error: missing parameters
  open('topicScreen');
  // @ts-expect-error: unknown event
  EventBus.emit('tag_pres', 42);
  // @ts-expect-error: wrong payload
  EventBus.emit('bus_event_tag_press', 42);
});
