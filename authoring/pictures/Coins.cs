namespace Corvanta.Pictures;

/// <summary>Play money, the same in every country: copper, silver and gold, each coin larger than the one before.</summary>
static class Coins
{
    const string Copper = "#D9A36A";
    const string Silver = "#C9C3D2";

    public static void Draw(SKCanvas canvas, string value)
    {
        var (metal, radius) = value switch
        {
            "1" => (Copper, 180),
            "2" => (Copper, 192),
            "5" => (Silver, 204),
            "10" => (Silver, 216),
            "20" => (Colour.Marigold, 228),
            "50" => (Colour.Marigold, 240),
            _ => throw new InvalidDataException($"There is no coin of {value}: add it to Coins.cs."),
        };
        canvas.Cut(Scallop(0, 0, radius, 36, .014f), Tone(metal, -.14f), 0);
        canvas.Cut(Oval(0, 0, radius * .82f), Tone(metal, .14f), 5);
        canvas.Word(value, 0, radius * .36f, radius * 1.04f, Tone(metal, -.62f), lift: 4);
        foreach (var side in (int[])[-1, 1])
            canvas.Cut(Star(0, side * radius * .62f, radius * .11f), Tone(metal, -.2f), 2);
    }
}
