"""The speaking voices, taught to sing."""
