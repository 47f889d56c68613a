import { appendUploadFile, type UploadFile } from '@/platform/upload-file';

import { request } from './api';
import { currentSignIn } from './token-record';

interface Upload {
  method: 'POST' | 'PUT';
  field: string;
  file: UploadFile;
  /** What else the form says. */
  texts?: Record<string, string>;
  /** Whoever no longer wants to wait ends it: it may take minutes. */
  signal?: AbortSignal;
}

const running = new Map<string, Promise<unknown>>();

/**
 * Sends a file, and resolves to the whole reply. While it is on its way it is not started again: whoever asks meanwhile
 * gets the answer to the first.
 */
export function upload<Reply = void>(
  path: string,
  { method, field, file, texts = {}, signal }: Upload,
): Promise<Reply> {
  const key = [currentSignIn(), path, file.uri].join();
  const send = async () => {
    const body = new FormData();
    await appendUploadFile(body, field, file);
    for (const [name, text] of Object.entries(texts)) body.append(name, text);
    return request<Reply>(path, { method, body, signal });
  };
  const first = running.get(key) as Promise<Reply> | undefined;
  if (first) return first;
  const started = send().finally(() => running.delete(key));
  running.set(key, started);
  return started;
}
