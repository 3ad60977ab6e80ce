using Corvanta.Look;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Vadavizeza;

/// <summary>
/// The round badge by which a child knows a game. A game brings its own, anywhere in its folder:
/// <c>[BuiltIn("Game Icons/Pond.png")] public static GameIcon Icon { get; } = new("Pond", Colour.Moss, Colour.Egg, Draw)
/// { Costume = ("leaf", "frog", "music") };</c>
/// </summary>
public sealed class GameIcon
{
    /// <summary>With which the path of every badge begins.</summary>
    public const string Folder = "Game Icons";

    /// <summary>In pixels, with its collar.</summary>
    public const float Radius = 200;

    /// <summary>Of the window in which the picture lies, around (0, 0).</summary>
    public const float WindowRadius = 164;

    static readonly string[] spareColours = [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Moss, Colour.Plum];
    static readonly string[] spareStickers = ["ball", "duck", "bee", "bus", "apple", "fish", "snail"];

    public GameIcon(string game, string rim, string sky, Action<SKCanvas> picture)
    {
        // The camera is close while it is shown.
        Sheet = new Sheet($"icon of {game}") { Zoom = 1.6f };
        Sprite = Sheet.Add("badge", c => Badge(c, rim, sky, picture), lift: 12, area: new(-208, -208, 208, 208));
    }

    public Sheet Sheet { get; }
    public Sprite Sprite { get; }

    /// <summary>
    /// What a bot wears that has won the game: the colour of its limbs, a hat and a keepsake, each as another game's bot has
    /// it. None for a game with a row of its own in the wardrobe.
    /// </summary>
    public (string Trim, string Hat, string Keepsake)? Costume { get; init; }

    /// <summary>A game without one gets a sticker and a colour that follow from its name.</summary>
    public static GameIcon Of(string game) => BuiltIn.Find<GameIcon>($"{Folder}/{game}.png") ?? Spare(game);

    static GameIcon Spare(string game)
    {
        var number = game.Aggregate(0, (sum, letter) => (sum * 31 + letter) % 9973);
        var colour = spareColours[number % spareColours.Length];
        var sticker = spareStickers[number % spareStickers.Length];
        return new(
            game,
            colour,
            Tone(colour, .6f),
            c =>
            {
                c.Cut(Star(0, 0, 158, 12, .8f), Tone(colour, .85f), 4);
                c.Sticker(sticker, 0, 0, 210, -5, 6);
            }
        );
    }

    static void Badge(SKCanvas c, string rim, string sky, Action<SKCanvas> picture)
    {
        c.Cut(Scallop(0, 0, Radius, 22, .04f), Colour.Cream, 2);
        c.Cut(Oval(0, 0, 181), rim, 3);
        using var _ = c.InHole(Oval(0, 0, WindowRadius), sky, 6);
        picture(c);
    }
}
