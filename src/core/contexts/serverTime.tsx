import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Auth } from '../auth';
import { logged } from '../log';

interface ServerTime {
  /** The server's whole reply; absent until it arrives. */
  time?: { time: string };
}

const TimeContext = createContext<ServerTime>({});

/** Asks for the server's time once, when the app starts. */
export function AuthTimeProvider({ children }: { children: ReactNode }) {
  const [time, setTime] = useState<ServerTime['time']>();

  useEffect(() => {
    Auth.authTime().then(setTime, logged('Read the server time'));
  }, []);

  return <TimeContext value={{ time }}>{children}</TimeContext>;
}

export function useTime() {
  return useContext(TimeContext);
}
