let debug = false;

export type SdkLogger = ReturnType<typeof makeSdkLogger>;

/** A named logger that writes only while debug logging is on; all loggers share that one switch. */
export function makeSdkLogger(name: string) {
  const writer =
    (level: 'log' | 'info' | 'warn' | 'error') =>
    (...items: unknown[]) => {
      if (debug) console[level](`[${name}]`, ...items);
    };
  return {
    log: writer('log'),
    info: writer('info'),
    warn: writer('warn'),
    error: writer('error'),
    setDebug(on: boolean) {
      debug = on;
    },
  };
}
