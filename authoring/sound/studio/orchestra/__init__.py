"""From a score to a played cue."""
