import { authorizedHeaders, buildUrl, sendSignedIn } from '@/core/api/api';
import { ApiError } from '@/core/api/api-error';
import { withTimeLimit } from '@/core/api/time-limit';
import { t } from '@/i18n/t';

import { lineReader, type ReplyLine, type ResultLine } from './line-reader';

interface StreamOptions {
  path: string;
  body: FormData;
  /** Gets every line but the result, as it comes. */
  onLine: (line: ReplyLine) => void;
  signal?: AbortSignal;
  /** From the request to the end of the reply. */
  timeoutMs?: number;
}

/** Posts something that the server works on for a while, and follows its report. Resolves to the result. */
export async function streamNdjson({
  path,
  body,
  onLine,
  signal,
  timeoutMs = 180_000,
}: StreamOptions): Promise<ResultLine> {
  const post = (token?: string) =>
    withTimeLimit({ timeoutMs, signal }, async (attempt) => {
      const headers = authorizedHeaders(token, {
        Accept: 'application/x-ndjson, application/json',
        'x-no-compression': '1',
      });
      const reply = await fetch(buildUrl(path), { method: 'POST', headers, body, signal: attempt });
      const lines = lineReader(onLine);
      await readText(reply, lines.add);
      const result = lines.end(reply.status);
      return { result, status: result?.status ?? reply.status };
    });
  return successful(await sendSignedIn(post, signal));
}

async function readText({ body }: Response, onText: (text: string) => void) {
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    onText(decoder.decode(part.value, { stream: true }));
  }
  onText(decoder.decode());
}

function successful({ result, status }: { result?: ResultLine; status: number }): ResultLine {
  if (result?.status && status >= 200 && status < 300) return result;
  const message = result?.message ?? t('common.errors.status', { status });
  throw new ApiError(message, status, result?.data, undefined, result?.code);
}
