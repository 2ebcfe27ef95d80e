import { spawn } from 'node:child_process';

export interface RunningCompany {
  address: string;
  end: () => void;
}

/** Starts a hotel company in memory on a free port; it serves the pages of a built app too. */
export function openCompany(site: string): Promise<RunningCompany> {
  const imports = ['--import', 'tsx', '--import', './e2e/moveDate.ts'];
  const args = [...imports, 'mock-server/main.ts', '--port', '0', '--site', site, '--quiet'];
  const company = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    company.stdout.on('data', (data: Buffer) => {
      const address = /http:\S+/.exec(data.toString())?.[0];
      if (address) resolve({ address, end: () => company.kill() });
    });
    company.on('exit', (code) => reject(new Error(`The hotel company ended with code ${code}`)));
  });
}
