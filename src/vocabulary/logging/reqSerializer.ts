type LoggedRequest = {
  method?: string;
  url?: string;
  headers?: Partial<Record<string, string>>;
  socket?: { remoteAddress?: string };
  user?: { sub?: string };
};

// Loopback, link-local and unique-local addresses. Sockets may report IPv4 mapped into IPv6.
const trustedProxies = [
  /^(::ffff:)?((127|10)\.\d+|169\.254|172\.(1[6-9]|2\d|3[01])|192\.168)\.\d+\.\d+$/i,
  /^(::1|(fe[89ab][\da-f]|f[cd][\da-f]{2}):[\da-f:]+)$/i,
];

/** The nearest address that is not one of our proxies. A client can forge more distant ones. */
function clientAddress({ socket, headers }: LoggedRequest): string | undefined {
  const forwarded = headers?.['x-forwarded-for']?.split(',').map((entry) => entry.trim()) ?? [];
  const addresses = [socket?.remoteAddress ?? '', ...forwarded.reverse()].filter(Boolean);
  const isTrusted = (address: string) => trustedProxies.some((range) => range.test(address));
  return addresses.find((address) => !isTrusted(address)) ?? addresses.at(-1);
}

export function reqSerializer(request: LoggedRequest) {
  const url = request.url ? new URL(request.url, 'http://localhost') : undefined;
  return {
    method: request.method,
    path: url?.pathname,
    query: url?.search.slice(1) || undefined,
    user_agent: request.headers?.['user-agent'],
    trace_id: request.headers?.['x-amzn-trace-id'],
    ip: clientAddress(request),
    auth_token: request.user?.sub,
  };
}
