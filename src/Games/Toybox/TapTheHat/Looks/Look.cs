namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>As the curriculum calls its themes.</summary>
public enum Look
{
    HomeAndFamily,
    MagicShow,
    Oceans,
}
