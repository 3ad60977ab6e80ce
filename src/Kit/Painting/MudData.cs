namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>One dab of chalk, as it is stored.</summary>
public sealed record MudData
{
    /// <summary>Of its pattern.</summary>
    public int index { get; set; }

    /// <summary>In units from the middle of the slate.</summary>
    public Triple pos { get; set; }
    public Triple rot { get; set; }
    public Triple scale { get; set; }
    public Tint col { get; set; }
    public bool isRidav { get; set; } = true;

    /// <summary>It is an end of a stroke.</summary>
    public bool isBegin { get; set; }
    public bool isMed { get; set; }

    /// <summary>Which of its pattern's marks.</summary>
    public int ridavIndex { get; set; }
    public string? fillInSpriteName { get; set; }

    public Vector2 Place => new(pos.x, pos.y);

    public record struct Triple(float x, float y, float z);

    public record struct Tint(byte r, byte g, byte b, byte a);
}

/// <summary>A stored drawing, its oldest dab first.</summary>
public sealed class AllMudData
{
    public MudData[] data { get; set; } = [];
    public int total { get; set; }

    public static AllMudData Of(IEnumerable<MudData> dabs)
    {
        MudData[] all = [.. dabs];
        return new() { data = all, total = all.Length };
    }
}
