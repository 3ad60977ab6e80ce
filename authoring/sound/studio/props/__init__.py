"""The prop box: all that a recipe may name. Each prop gives one channel, the same every time."""
