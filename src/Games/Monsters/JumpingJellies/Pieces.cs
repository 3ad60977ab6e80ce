using Corvanta.Look.Games.JellyBath;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>What every look uses.</summary>
static class Pieces
{
    public static readonly Sheet Sheet = new("jelly-pieces");

    /// <summary>One unit from its middle to its edge.</summary>
    public static readonly Sprite Light = Sheet.Add("light", c => c.Fill(Oval(0, 0, 120), Colour.Cream), lift: 0);

    /// <summary>For a letter on a stain.</summary>
    public static readonly Sprite Disc = Sheet.Add("disc", c => c.Cut(Scallop(0, 0, 62, 16, .03f), Colour.Cream, 4), 4);

    /// <summary>For a letter on the whole screen.</summary>
    public static readonly Sprite BigDisc = Sheet.Add(
        "big disc",
        c => c.Cut(Scallop(0, 0, 252, 24, .025f), Colour.Cream, 12),
        lift: 12
    );

    public static readonly Sprite Sponge = Sheet.Add("sponge", c => JellyParts.Sponge(c, 0, 0, 1, -8), lift: 12);
}
