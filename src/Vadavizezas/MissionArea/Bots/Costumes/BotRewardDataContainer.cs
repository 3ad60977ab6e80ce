using Corvanta.Look;
using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Dovodizudud.BotReward;

/// <summary>What a bot wins with each game: its colours, a hat, and a keepsake to hold.</summary>
public sealed record BotRewardDataContainer
{
    const float KeepsakeSize = 84;

    static readonly Dictionary<string, Sprite> drawn = [];

    /// <summary>The hats and keepsakes.</summary>
    public static Sheet Sheet { get; } = new("bot costumes") { Zoom = 1.8f };

    public static BotRewardDataContainer Default { get; } = new() { BotCostumeAccordingToGamesArray = Wardrobe() };

    public BotCostumeAccordingToGames[] BotCostumeAccordingToGamesArray { get; init; } = [];

    /// <summary>The parts of the puppet that have one of these in their names take the primary colour.</summary>
    public string[] PrimaryColorSpriteRendererNameList { get; init; } = ["body"];
    public string[] SecondaryColorSpriteRendererNameList { get; init; } = ["arm", "foot", "leg"];
    public string[] TertiaryColorSpriteRendererNameList { get; init; } = ["curl"];

    /// <summary>The part that carries the hat. The other accessories are held in the hands.</summary>
    public string BotParentBoneObjName { get; init; } = "hat";

    public ScatterbotCostumeObject? CostumeOf(string? game) =>
        Array.Find(BotCostumeAccordingToGamesArray, row => row.GameName == game)?.CostumeObject;

    static BotCostumeAccordingToGames[] Wardrobe() =>
        [
            Row("ABC Song", "rose", "leaf", "party", "trumpet"),
            Row("Alien Finger", "leaf", "lilac", "alien", "planet"),
            Row("Alien Keys", "lilac", "leaf", "alien", "key"),
            Row("BeetleBots", "coral", "teal", "bee", "ladybird"),
            Row("Bug Drive", "marigold", "leaf", "bee", "leaf"),
            Row("Bug Drive Oceans", "teal", "marigold", "diver", "seahorse"),
            Row("Bug Drive Space", "lilac", "marigold", "bee", "rocket"),
            Row("Canopy Trace", "leaf", "marigold", "leafhat", "pencil"),
            Row("Canopy Trace Cities", "teal", "coral", "hard hat", "crayon"),
            Row("Carpet Trace", "teal", "rose", "turban", "carpet"),
            Row("Castle Bells", "rose", "teal", "crown", "bell"),
            Row("Clean Bot", "teal", "marigold", "cap", "broom"),
            Row("Cloud Count", "lilac", "teal", "beanie", "cloud"),
            Row("Crab Bubbles", "coral", "marigold", "sailor", "crab"),
            Row("Dino Ball", "marigold", "coral", "spikes", "ball"),
            Row("Energy Girl", "coral", "marigold", "goggles", "kite"),
            Row("Fairy Sounds", "lilac", "rose", "flowers", "wand"),
            Row("Farm Jump", "leaf", "coral", "straw", "carrot"),
            Row("Frog Choir", "leaf", "marigold", "frog", "music"),
            Row("Genie In The Lamp", "lilac", "marigold", "turban", "gem"),
            Row("Gingerbread Jump", "marigold", "coral", "chef", "cookie"),
            Row("Gingerbread Pattern", "rose", "teal", "chef", "cupcake"),
            Row("Halloween Candy", "marigold", "lilac", "witch", "pumpkin"),
            Row("Hero Door", "teal", "coral", "goggles", "lightning"),
            Row("Holiday Bot", "coral", "leaf", "beanie", "gift"),
            Row("Jumping Jellies", "rose", "leaf", "party", "jelly"),
            Row("Jumping Jellies Fairytale", "lilac", "marigold", "crown", "castle"),
            Row("Jumping Jellies Ocean", "rose", "teal", "diver", "jellyfish"),
            Row("Jungle Candy", "leaf", "marigold", "explorer", "banana"),
            Row("Jurassic Race", "leaf", "coral", "spikes", "flag"),
            Row("Knight Door", "coral", "marigold", "knight", "shield"),
            Row("Knight Keys", "teal", "marigold", "knight", "key"),
            Row("Leprechaun Jump", "marigold", "leaf", "leprechaun", "clover"),
            Row("Letter Doors", "marigold", "teal", "cap", "door"),
            Row("Letter Doors Space", "teal", "lilac", "alien", "moon"),
            Row("Martian Bells", "coral", "leaf", "alien", "bell"),
            Row("Monster Egg", "leaf", "lilac", "horns", "egg"),
            Row("Monster Finger", "teal", "rose", "horns", "hand"),
            Row("Monster's Egg F&F2", "rose", "lilac", "flowers", "egg"),
            Row("Moon Ball", "lilac", "teal", "goggles", "moon"),
            Row("Nest Repeat", "marigold", "leaf", "leafhat", "nest"),
            Row("Number Train", "teal", "coral", "cap", "train"),
            Row("Ocean Bubbles", "teal", "rose", "diver", "shell"),
            Row("Open The Door", "rose", "marigold", "straw", "paintbrush"),
            Row("Penguin Slide", "teal", "marigold", "earmuffs", "penguin"),
            Row("Pirate Choir", "rose", "teal", "pirate", "accordion"),
            Row("Pirate Jump", "marigold", "coral", "pirate", "anchor"),
            Row("Pirate Keys", "coral", "marigold", "pirate", "key"),
            Row("Polly", "leaf", "coral", "beret", "parrot"),
            Row("Polly Arctic", "lilac", "teal", "earmuffs", "snowflake"),
            Row("PuzzleBot", "marigold", "teal", "party", "puzzle"),
            Row("Robo Repeat", "lilac", "coral", "hard hat", "robot"),
            Row("Robot Choir", "teal", "marigold", "top hat", "microphone"),
            Row("Rocket Zoom", "coral", "teal", "goggles", "rocket"),
            Row("Seal Choir", "teal", "rose", "sailor", "seal"),
            Row("Shape Box", "marigold", "lilac", "party", "block"),
            Row("Short Circuit", "coral", "teal", "hard hat", "spanner"),
            Row("Snowman Jump", "teal", "coral", "top hat", "snowman"),
            Row("Split Messenger", "rose", "coral", "beret", "envelope"),
            Row("Syllable Drum", "coral", "leaf", "straw", "drum"),
            Row("Syllable Lab", "leaf", "lilac", "goggles", "magnet"),
            Row("Syllable Runes", "lilac", "leaf", "wizard", "gem"),
            Row("Tap The Hat", "marigold", "coral", "top hat", "dice"),
            Row("Tap The Hat Magic", "rose", "lilac", "wizard", "rabbit"),
        ];

    static BotCostumeAccordingToGames Row(string game, string shell, string trim, string hat, string keepsake) =>
        new(
            game,
            new(shell, trim, trim)
            {
                hatAccessorySprite = Picture($"hat {hat}", c => BotHats.Draw(c, hat)),
                rightAccessorySprite = Picture($"keepsake {keepsake}", c => Keepsake(c, keepsake)),
            }
        );

    static Sprite Picture(string name, Action<SKCanvas> draw) =>
        drawn.TryGetValue(name, out var known) ? known : drawn[name] = Sheet.Add(name, draw, lift: 4);

    static void Keepsake(SKCanvas c, string word)
    {
        using var sticker = Craft.LoadSticker(word);
        Craft.Sticker(c, sticker, 0, 0, KeepsakeSize, 0, 0);
    }
}
