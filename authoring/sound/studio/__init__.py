"""The studio in which the game's music, songs, effects and noises are made."""
