using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>
/// One piece of card. Angles in degrees; for limbs 0 = hanging, 90 = level, 180 = straight up, on both sides
/// alike.
/// </summary>
public sealed class PuppetPart
{
    public required string Name;
    public int Id;
    public int On = -1;
    public int Z;
    public int Side = 1;
    public Vector2 At;
    public float Rest;
    public float Min;
    public float Max;
    public float Late;
    public float Loose;
    public float Sway;
    public bool Soft;
    public bool Hop;

    /// Looks are colours of paper: a pose may also give any other colour.
    public bool Coloured => Looks[0] == "marigold";
    public string[] Looks = [""];
    public Action<SKCanvas, string>? Paint;
    public Sprite?[] Images = [null];

    /// <summary>Number of the look with this name, or -1.</summary>
    public int Look(string word) => Array.IndexOf(Looks, word);
}
