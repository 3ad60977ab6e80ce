namespace Corvanta.Look;

/// <summary>One piece of card: see <see cref="Puppet.Part"/>.</summary>
sealed record PuppetPart(string Name, int Id)
{
    /// <summary>The number of the part it hangs on; below 0 for the root.</summary>
    public int On { get; init; }
    public int Z { get; init; }
    public Vector2 At { get; init; }
    public float Rest { get; init; }
    public float Min { get; init; }
    public float Max { get; init; }
    public float Late { get; init; }
    public float Loose { get; init; }
    public float Sway { get; init; }
    public bool IsSoft { get; init; }
    public bool Hops { get; init; }
    public string[] Looks { get; init; } = [""];
    public Action<SKCanvas, string>? Paint { get; init; }

    /// <summary>One for each look; none where it shows nothing.</summary>
    public Sprite?[] Sprites { get; init; } = [null];

    /// <summary>Right limbs turn the other way round, so that one angle raises both.</summary>
    public int Side { get; } = Name.EndsWith('R') ? -1 : 1;

    /// <summary>Its looks are colours of paper: a pose may also give any other colour.</summary>
    public bool IsColoured => Looks[0] == "marigold";

    /// <summary>The number of the look with this name, or -1.</summary>
    public int Look(string word) => Array.IndexOf(Looks, word);
}
