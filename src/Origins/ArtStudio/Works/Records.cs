using System.Xml.Serialization;

namespace Corvanta.ArtApp;

/// <summary>One coloured region or bead, as it is stored. Of several for the same one, the last counts.</summary>
public sealed record FillInData
{
    public string name { get; set; } = "";
    public Tint col { get; set; }

    /// <summary>The shape of a bead.</summary>
    public string ridavID { get; set; } = "";
}

/// <summary>One piece that was laid on a picture, as it is stored: the oldest lies at the bottom.</summary>
public sealed record DotsData
{
    /// <summary>The tool that it came from.</summary>
    public string ridavID { get; set; } = "";

    /// <summary>In units from the picture's middle, y up.</summary>
    public Triple pos { get; set; }

    /// <summary>Degrees, anticlockwise.</summary>
    public Triple rot { get; set; }

    /// <summary>A negative x mirrors it.</summary>
    public Triple scale { get; set; }
    public Tint col { get; set; }
}

public record struct Triple(float x, float y, float z)
{
    public static Triple operator *(Triple triple, float factor) =>
        new(triple.x * factor, triple.y * factor, triple.z * factor);
}

public record struct Tint(byte r, byte g, byte b, byte a)
{
    public readonly string Html => $"#{r:X2}{g:X2}{b:X2}";

    public static Tint Of(string html, byte alpha = 255)
    {
        var colour = Craft.Rgb(html);
        return new(colour.Red, colour.Green, colour.Blue, alpha);
    }
}

[XmlRoot("ActivityData")]
public sealed class FillInActData
{
    [XmlAttribute("Total")]
    public int total { get; set; }
    public FillInData[] data { get; set; } = [];
}

[XmlRoot("ActivityData")]
public sealed class AllData
{
    [XmlAttribute("Total")]
    public int total { get; set; }
    public DotsData[] data { get; set; } = [];
}
