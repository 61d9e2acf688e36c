interface Options {
  reconnectTimeoutMillis?: number
  /** Called for each lost connection and each failed attempt to connect, but not after `close()`. */
  onLost?: () => void
}

/** A WebSocket that reconnects by itself. Messages that are sent in the meantime are queued. */
export class RobustWebSocket {
  private socket: WebSocket
  private closedManually = false
  private reconnect?: ReturnType<typeof setTimeout>
  private readonly queue: string[] = []

  constructor(
    private readonly url: string,
    private readonly onMessage: (data: unknown) => void,
    private readonly options: Options = {},
  ) {
    this.socket = this.connect()
  }

  send(data: string) {
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(data)
    else this.queue.push(data)
  }

  close() {
    this.closedManually = true
    clearTimeout(this.reconnect)
    this.socket.close()
  }

  private connect() {
    const socket = new WebSocket(this.url)
    let isLost = false
    // A failure can call `onerror`, `onclose`, or both.
    const retry = () => {
      if (isLost || this.closedManually) return
      isLost = true
      this.options.onLost?.()
      this.reconnect = setTimeout(() => {
        this.socket = this.connect()
      }, this.options.reconnectTimeoutMillis ?? 5000)
    }
    socket.onopen = () => {
      // On Android `close()` has no effect on a socket that is still connecting: it opens nevertheless.
      if (this.closedManually) return socket.close()
      for (const data of this.queue.splice(0)) this.send(data)
    }
    socket.onmessage = ({ data }) => {
      if (!this.closedManually) this.onMessage(data)
    }
    socket.onclose = retry
    socket.onerror = retry
    return socket
  }
}
