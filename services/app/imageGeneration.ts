import type { IncomingMessage, ServerResponse } from 'node:http';

import { sendJson } from '../http/respond';
import { domainData } from '../world/domainData';
import { newId } from '../world/newId';
import type { World } from '../world/types';

/** Polls that are answered with "working" before a picture is done. */
const WORKING_POLLS = 3;

interface Job {
  url: string;
  polls: number;
  onDone: () => void;
}

const jobsOf = (world: World) => domainData(world, 'image-jobs', () => new Map<string, Job>());

/** Returns the token under which the picture can be polled. */
export function startImageJob(world: World, url: string, onDone: () => void): string {
  const token = newId(world, 'picture');
  jobsOf(world).set(token, { url, polls: 0, onDone });
  return token;
}

/** The image-generation service. A fault for "image" replaces the reply with its `data`, or drops it. */
export function answerImagePoll(world: World, request: IncomingMessage, response: ServerResponse) {
  const token = request.headers.authorization ?? '';
  world.control.note('image', token);
  const fault = world.control.take('image');
  if (fault?.mode === 'drop') return void request.socket.destroy();
  if (fault?.data) return sendJson(response, fault.data);

  const job = jobsOf(world).get(token);
  if (!job) return sendJson(response, { status: -1 });
  job.polls += 1;
  if (job.polls === WORKING_POLLS + 1) job.onDone();
  sendJson(
    response,
    job.polls > WORKING_POLLS ? { status: 1, image_urls: [job.url] } : { status: 0 },
  );
}
