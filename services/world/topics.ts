import type { TopicInfo } from '../../src/core/records/social';
import type { World } from './types';

/** A topic is created when a post first names it. */
export function heatTopic(world: World, name: string, heat = 1): TopicInfo {
  const topic = world.topics.get(name) ?? { name, total_hot_count: 0 };
  topic.total_hot_count += heat;
  world.topics.set(name, topic);
  return topic;
}

export function hotTopics(world: World): TopicInfo[] {
  return [...world.topics.values()].sort((a, b) => b.total_hot_count - a.total_hot_count);
}

export function searchTopics(world: World, text: string): TopicInfo[] {
  const wanted = text.trim().toLowerCase();
  return hotTopics(world).filter((topic) => topic.name.toLowerCase().includes(wanted));
}
