interface Sending {
  method: string;
  headers?: Record<string, string>;
  body: FormData;
  signal: AbortSignal;
}

/** Sends a form as `fetch` does, which can't tell whether a long upload still gets ahead. */
export function sendForm(url: string, { method, headers, body, signal }: Sending, onProgress: () => void) {
  return new Promise<Response>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value);
    request.upload.onprogress = onProgress;
    request.onload = () => {
      const { status, responseText } = request;
      const length = request.getResponseHeader('Content-Length');
      resolve(
        new Response(responseText || null, { status, headers: length ? { 'Content-Length': length } : {} }),
      );
    };
    request.onerror = reject;
    request.onabort = reject;
    signal.addEventListener('abort', () => request.abort());
    request.send(body);
  });
}
