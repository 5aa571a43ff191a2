/*
 * Serves the app's page with its settings written in, from a running Metro server or from an
 * exported folder. `appPage` picks the source once and returns the handler for all requests. Both
 * sources treat an address without a file extension as a page of the app, whose routes exist just
 * in the browser, and answer it with the one HTML page. Other requests are proxied or read from
 * disk.
 */
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import path from 'node:path';
import { unescape } from 'node:querystring';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { sendHtml } from '../http/respond';
import { appSettings, type AppPageOptions } from './appSettings';
import { phoneRedirect } from './phoneFrame';

export interface AppSource extends AppPageOptions {
  /** URL of a running Metro server, to which everything that isn't the page is proxied. */
  app?: string;
  /** Folder of an exported browser build. */
  dist?: string;
}

type Answer = (request: IncomingMessage, response: ServerResponse, url: URL) => Promise<void>;

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/**
 * The picture and woff2 formats missing here are compressed already, so gzip would gain little.
 */
const COMPRESSED = ['.css', '.js', '.json', '.map', '.svg', '.ttf'];

const pack = async (file: string) => promisify(gzip)(await readFile(file), { level: 9 });

/** The page with its settings, ready before any script of the app runs. */
function withSettings(html: string, baseUrl: string, options: AppPageOptions): string {
  const settings = JSON.stringify(appSettings(baseUrl, options)).replace(/</g, '\\u003c');
  const script = `<script>${phoneRedirect};window.appSettings=${settings}</script>`;
  // The first script tag or the end of the head, whichever comes first; without either, the script
  // goes in front of everything.
  const at = html.search(/<script|<\/head>/);
  return at < 0 ? script + html : html.slice(0, at) + script + html.slice(at);
}

/**
 * `/role/12` opened in a browser is a page; `/main.js` is not, nor is a fetch that doesn't accept
 * HTML.
 */
const wantsPage = (request: IncomingMessage, url: URL) =>
  !path.extname(url.pathname) && !!request.headers.accept?.includes('text/html');

function fromMetro(metro: string, page: (html: string) => string): Answer {
  return async (request, response, url) => {
    if (wantsPage(request, url)) {
      try {
        // Asks for the bundler's own address whatever path was requested, as the app does its
        // routing itself.
        const reply = await fetch(metro, { headers: { accept: 'text/html' } });
        return sendHtml(response, page(await reply.text()), reply.status);
      } catch {
        return sendHtml(response, `<p>The bundler at ${metro} does not answer yet.</p>`, 502);
      }
    }
    // Without the browser's `host`, Node sets the one that fits the bundler.
    const { host: _host, ...headers } = request.headers;
    // Only path and query: resolved as an address, "//other-host/" would lead away from the bundler.
    const target = Object.assign(new URL(metro), { pathname: url.pathname, search: url.search });
    const passed = http.request(target, { method: request.method, headers }, (reply) => {
      response.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(response);
    });
    // Once the headers are out, a second `writeHead` would throw, so a late error sends nothing
    // more.
    passed.on('error', () => response.headersSent || response.writeHead(502).end());
    // A browser that leaves also ends the request to the bundler.
    response.on('close', () => passed.destroy());
    request.pipe(passed);
  };
}

function fromFolder(dist: string, page: (html: string) => string): Answer {
  const root = path.resolve(dist);
  /** Content-hashed files never change, so each is compressed once. */
  const packed = new Map<string, Promise<Buffer>>();
  return async (request, response, url) => {
    // Decoding comes before joining, so that an encoded ".." is resolved too and the prefix test
    // sees the real path. The separator in that test keeps a sibling such as `dist-old` from
    // passing as `dist`.
    const file = path.join(root, unescape(url.pathname));
    const found =
      file.startsWith(root + path.sep) && (await stat(file).catch(() => undefined))?.isFile();
    // `/` lands here as well, since a folder is not a file, and so gets the page with its
    // settings.
    if (!found) {
      if (!wantsPage(request, url)) return void response.writeHead(404).end();
      return sendHtml(response, page(await readFile(path.join(root, 'index.html'), 'utf8')));
    }
    const extension = path.extname(file);
    // Matches a run of at least 20 hex digits between a dot or dash and a dot. Such a name changes
    // with its content, so browsers may keep the file for a year; others must ask again.
    const hashed = /[.-][0-9a-f]{20,}\./.test(path.basename(file));
    const zip =
      COMPRESSED.includes(extension) && /\bgzip\b/.test(String(request.headers['accept-encoding']));
    response.writeHead(200, {
      'content-type': TYPES[extension] ?? 'application/octet-stream',
      'cache-control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(zip && { 'content-encoding': 'gzip' }),
    });
    if (!zip) return void createReadStream(file).pipe(response);
    const body = packed.get(file) ?? pack(file);
    // Stores the promise, not the result, so requests arriving during the compression share it.
    // Files without a hash are packed anew each time, as they may change.
    if (hashed) packed.set(file, body);
    response.end(await body);
  };
}

const NO_APP = '<p>Start with --app http://localhost:8081 or --dist DIR to see the app here.</p>';

/** Serves the app at every address that no other part of the server answers. */
export function appPage(baseUrl: string, source: AppSource): Answer {
  const page = (html: string) => withSettings(html, baseUrl, source);
  // The folder wins if both sources are given.
  if (source.dist) return fromFolder(source.dist, page);
  if (source.app) return fromMetro(source.app, page);
  return async (_request, response) => sendHtml(response, NO_APP, 404);
}
