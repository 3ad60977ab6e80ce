"""The command behind ./make."""
import argparse
import sys
from concurrent.futures import ProcessPoolExecutor

from studio.catalogue import all_jobs
from studio.checking import check
from studio.places import CONTENT, SOUND

MADE = SOUND / "made.txt"


def read_stamps():
    lines = MADE.read_text(encoding="utf-8").splitlines()
    return {address: stamp for stamp, address in (line.split(" ", 1) for line in lines)}


def write_stamps(stamps):
    MADE.write_text("".join(f"{stamps[address]} {address}\n" for address in sorted(stamps)), encoding="utf-8")


def is_fresh(job, stamps):
    return all(stamps.get(address) == job.stamp and (CONTENT / address).exists() for address in job.addresses)


def sweep_up(jobs, stamps):
    """Removes what was made here and has lost its recipe or score."""
    for address in sorted(set(stamps) - {address for job in jobs for address in job.addresses}):
        (CONTENT / address).unlink(missing_ok=True)
        (CONTENT / address).with_suffix(".words.txt").unlink(missing_ok=True)
        del stamps[address]
        print("removed", address)


def make(jobs, chosen, again):
    stamps, failures = read_stamps(), 0
    stale = [job for job in chosen if again or not is_fresh(job, stamps)]
    sweep_up(jobs, stamps)
    try:
        with ProcessPoolExecutor() as pool:
            for job, work in [(job, pool.submit(job.render, job.name, job.paths)) for job in stale]:
                if error := work.exception():
                    failures += 1
                    print(f"FAILED {job.name}: {type(error).__name__}: {error}", file=sys.stderr)
                else:
                    stamps |= dict.fromkeys(job.addresses, job.stamp)
                    print("made", *job.addresses, flush=True)
    finally:
        write_stamps(stamps)
    print(f"{len(stale) - failures} rendered, {len(chosen) - len(stale)} unchanged, {failures} failed")
    return failures


def main():
    parser = argparse.ArgumentParser(prog="authoring/sound/make", description="Renders the sounds that changed.")
    parser.add_argument("names", nargs="*", help="effects, noises, cues or songs; all if none is named")
    parser.add_argument("--again", action="store_true", help="render although nothing changed")
    parser.add_argument("--check", action="store_true", help="proof-read the scores and measure the files")
    parser.add_argument("--draw", action="store_true", help="draw spectrograms and piano rolls")
    options = parser.parse_args()

    jobs = all_jobs()
    if unknown := set(options.names) - {job.name for job in jobs}:
        parser.error(f"no sound is called {', '.join(sorted(unknown))}")
    chosen = [job for job in jobs if not options.names or job.name in options.names]

    failures = make(jobs, chosen, options.again)
    if options.draw:
        from studio.drawing import draw  # matplotlib takes a second to wake

        draw(chosen)
    if options.check:
        failures += check(chosen)
    return failures


if __name__ == "__main__":
    sys.exit(1 if main() else 0)
