using Corvanta.Look;
using Corvanta.Look.Games.PuzzleBot;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>All paper of an offer but the games' own badges.</summary>
static class OfferPictures
{
    public static Sheet Sheet { get; } = new("offer") { Zoom = 1.6f };

    /// <summary>Shines behind a badge.</summary>
    public static Sprite Rays { get; } =
        Sheet.Add("rays", c => c.Cut(Star(0, 0, 238, 20, .84f), "#FFE9B0", 2), area: new(-244, -244, 248, 248));

    /// <summary>One unit long, to the right of its pivot.</summary>
    public static Sprite String { get; } =
        Sheet.Add("string", c => c.Fill(Box(0, -1.5f, 120, 3, 0), Colour.Cream), area: new(0, -4, 120, 4));

    public static Sprite Back { get; } =
        Sheet.Add(
            "back",
            c =>
            {
                using var _ = c.At(0, 0, .6f);
                c.Button(0, 0, 74, Colour.Marigold, Signs.Back);
            }
        );

    /// <summary>A bot's voice, to both sides of its head.</summary>
    public static Sprite SoundLines { get; } = Sheet.Add("sound lines", c => c.BothSides(() => Call(c)));

    /// <summary>The puzzle bot's one offer.</summary>
    public static GameIcon Motherboard { get; } = new("the puzzle bot", Colour.Lilac, "#2A6468", Jigsaw);

    static void Call(SKCanvas c)
    {
        foreach (var angle in new[] { -28, 0, 28 })
            using (c.At(0, 0, rot: angle))
                c.Cut(Box(112, -5, 38, 10, 5), Colour.Cream, 3);
    }

    static void Jigsaw(SKCanvas c)
    {
        string[] colours = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Egg];
        for (var i = 3; i >= 0; i--)
        {
            var (piece, isLoose) = (PuzzleParts.Shape(i, 2, 2, 104, 104), i == 1);
            c.Cut(Move(piece, isLoose ? -104 : -108, isLoose ? -130 : -96, 1, isLoose ? 8 : 0), colours[i], 6);
        }
    }
}
