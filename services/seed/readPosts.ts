import { readFileSync } from 'node:fs';
import path from 'node:path';

export interface CommentText {
  by: string;
  text: string;
  replies: { by: string; text: string }[];
}

export interface PostText {
  by: string;
  text: string;
  topics: string[];
  pictures: string[];
  video?: string;
  /** Name under which later posts repost this one. */
  key?: string;
  repostOf?: string;
  likes?: number;
  comments: CommentText[];
}

const byLine = (line: string) => {
  const cut = line.indexOf('：');
  return { by: line.slice(0, cut), text: line.slice(cut + 1) };
};

export function readHeader(line: string): PostText {
  const post: PostText = { by: '', text: '', topics: [], pictures: [], comments: [] };
  const rest = line.replace(/\[(.*?)\]/, (_all, names: string) => {
    post.pictures = names.split(' ');
    return '';
  });
  for (const part of rest.trim().split(/ +(?=[@#{=^*])/)) {
    const value = part.slice(1).trim();
    if (part[0] === '@') post.by = value;
    else if (part[0] === '#') post.topics.push(value);
    else if (part[0] === '{') post.video = value.slice(0, -1);
    else if (part[0] === '=') post.key = value;
    else if (part[0] === '^') post.repostOf = value;
    else if (part[0] === '*') post.likes = Number(value);
  }
  return post;
}

/**
 * Reads a file of posts, oldest first. A post begins with `@author #topic [pictures] {video} =key ^reposted *likes`,
 * then its text; lines with "- " are comments, those with "  > " answers to the comment above.
 */
export function readPosts(file: string): PostText[] {
  const text = readFileSync(path.join(__dirname, 'texts', file), 'utf8');
  const posts: PostText[] = [];
  for (const line of text.split('\n')) {
    const post = posts.at(-1);
    if (line.startsWith('@')) posts.push(readHeader(line));
    else if (!post) continue;
    else if (line.startsWith('- ')) post.comments.push({ ...byLine(line.slice(2)), replies: [] });
    else if (line.startsWith('  > ')) post.comments.at(-1)?.replies.push(byLine(line.slice(4)));
    else post.text += `${line}\n`;
  }
  return posts.map((post) => ({ ...post, text: post.text.trim() }));
}
