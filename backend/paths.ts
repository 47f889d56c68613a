/** "jobs/{id}/save" as the router writes it. */
export const fastifyPath = (path: string) => path.replace(/{(\w+)}/g, ':$1');
