import { API_URL } from './config';

/** Members that are absent, null or empty are left out; false and 0 are sent. */
export function buildUrl(path: string, query: object = {}): string {
  const params = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) {
    if (value !== undefined && value !== null && value !== '') params.append(name, String(value));
  }
  const search = params.toString();
  return `${API_URL}/${path.replace(/^\/+/, '')}${search && `?${search}`}`;
}
