namespace Corvanta.ArtApp;

/// <summary>What a tool does with a picture.</summary>
public enum DrawModes
{
    /// <summary>A pen of its own colour.</summary>
    COLOR,
    STICKER,

    /// <summary>Paints with the colour in hand.</summary>
    CUSTOM,
    FLOOD_FILL,

    /// <summary>Only changes the colour.</summary>
    COLOR_PICKER,
    STENCILS = 6,
    ERASER,
}

/// <summary>A thing on the tray.</summary>
/// <param name="Name">Pieces of it are stored under this.</param>
/// <param name="Colour">Of its paint.</param>
public sealed record Tool(string Name, DrawModes Mode, Sprite Picture, string Colour = "")
{
    /// <summary>A pot or a pen, and not something to work with.</summary>
    public bool IsColour => Mode is DrawModes.COLOR_PICKER or DrawModes.COLOR;

    public bool IsEraser => Mode == DrawModes.ERASER;
}
