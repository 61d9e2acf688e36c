interface Options {
  reconnectTimeoutMillis?: number
  /** Hears every connection that fails or ends, each new try too. */
  onLost?: () => void
}

/** A socket that connects again whenever it is lost, and keeps what is sent meanwhile. */
export class RobustWebSocket {
  private socket: WebSocket
  private closedManually = false
  private reconnect?: ReturnType<typeof setTimeout>
  private readonly waiting: string[] = []

  constructor(
    private readonly url: string,
    private readonly onMessage: (data: unknown) => void,
    private readonly options: Options = {},
  ) {
    this.socket = this.connect()
  }

  send(data: string) {
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(data)
    else this.waiting.push(data)
  }

  close() {
    this.closedManually = true
    clearTimeout(this.reconnect)
    this.socket.close()
  }

  private connect() {
    const socket = new WebSocket(this.url)
    let isLost = false
    // A failure comes as an error, as a close, or as both.
    const retry = () => {
      if (isLost || this.closedManually) return
      isLost = true
      this.options.onLost?.()
      this.reconnect = setTimeout(() => {
        this.socket = this.connect()
      }, this.options.reconnectTimeoutMillis ?? 5000)
    }
    socket.onopen = () => {
      // Android can't close a connection that is still being made, and opens it all the same.
      if (this.closedManually) return socket.close()
      for (const data of this.waiting.splice(0)) this.send(data)
    }
    socket.onmessage = ({ data }) => {
      if (!this.closedManually) this.onMessage(data)
    }
    socket.onclose = retry
    socket.onerror = retry
    return socket
  }
}
