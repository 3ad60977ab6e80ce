namespace Corvanta.Games.Toybox.ZoomingGame;

public enum Theme
{
    Rockets,
    Arctic,
}
