/** Measures durations, each under its own name. */
export class Timer {
  readonly #starts = new Map<string, number>();
  readonly #durations = new Map<string, number>();

  start(name = 'default'): this {
    this.#starts.set(name, performance.now());
    return this;
  }

  stop(name = 'default'): this {
    const duration = this.sampleMs(name);
    if (duration !== undefined) this.#durations.set(name, duration);
    return this;
  }

  /** The duration between `start` and `stop`. */
  ms(name = 'default'): number | undefined {
    return this.#durations.get(name);
  }

  sec(name = 'default'): number | undefined {
    const duration = this.ms(name);
    return duration === undefined ? undefined : duration / 1000;
  }

  /** The time since `start`, without stopping the measurement. */
  sampleMs(name = 'default'): number | undefined {
    const start = this.#starts.get(name);
    return start === undefined ? undefined : performance.now() - start;
  }

  toString(name = 'default'): string {
    return `${this.sec(name)} s`;
  }
}
