import type { Answer, Request } from './messages';

export type Route = {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  /** `:name` stands for one part of the path, a final `*` for any rest. */
  path: string;
  /** The name by which a fault can pick this call. */
  operation: string | ((request: Request) => string);
  answer: (request: Request) => Answer | Promise<Answer>;
};

export type Service = { name: string; routes: Route[] };

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const open = pattern.endsWith('*');
  const wanted = pattern.replace(/\/?\*$/, '').split('/');
  const given = path.split('/');
  if (open ? given.length < wanted.length : given.length !== wanted.length) return undefined;

  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index] ?? '';
    if (part.startsWith(':')) {
      if (!value) return undefined;
      params[part.slice(1)] = value;
    } else if (part !== value) {
      return undefined;
    }
  }
  return params;
}

type Match =
  { service: Service; route: Route; params: Record<string, string> } | { allowed: string[] };

/** The route of a call, or the methods that its path would allow, or nothing for an unknown path. */
export function findRoute(services: Service[], method: string, path: string): Match | undefined {
  const allowed: string[] = [];
  for (const service of services) {
    for (const route of service.routes) {
      const params = matchPath(route.path, path);
      if (!params) continue;
      if (route.method === method || (method === 'HEAD' && route.method === 'GET')) {
        return { service, route, params };
      }
      allowed.push(route.method);
    }
  }
  return allowed.length > 0 ? { allowed } : undefined;
}
