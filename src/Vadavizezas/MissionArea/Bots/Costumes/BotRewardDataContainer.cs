using Corvanta.Look;
using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Dovodizudud.BotReward;

/// <summary>What a bot wins with each game: coloured arms and feet, a hat, and a keepsake to hold.</summary>
public sealed record BotRewardDataContainer
{
    const float KeepsakeSize = 84;

    static readonly Dictionary<string, Sprite> drawn = [];

    /// <summary>The hats and keepsakes.</summary>
    public static Sheet Sheet { get; } = new("bot costumes") { Zoom = 1.8f };

    public static BotRewardDataContainer Default { get; } = new() { BotCostumeAccordingToGamesArray = Wardrobe() };

    public BotCostumeAccordingToGames[] BotCostumeAccordingToGamesArray { get; init; } = [];

    /// <summary>
    /// The parts of the puppet that have one of these in their names take the primary colour. The body is not among them:
    /// by its colour a child knows the bot that it has found.
    /// </summary>
    public string[] PrimaryColorSpriteRendererNameList { get; init; } = ["arm"];
    public string[] SecondaryColorSpriteRendererNameList { get; init; } = ["foot", "leg"];
    public string[] TertiaryColorSpriteRendererNameList { get; init; } = ["curl"];

    /// <summary>The part that carries the hat. The other accessories are held in the hands.</summary>
    public string BotParentBoneObjName { get; init; } = "hat";

    /// <summary>A game without a row says with its badge what it gives.</summary>
    public ScatterbotCostumeObject? CostumeOf(string? game) =>
        Array.Find(BotCostumeAccordingToGamesArray, row => row.GameName == game)?.CostumeObject
        ?? (
            BuiltIn.Find<GameIcon>($"{GameIcon.Folder}/{game}.png")?.Costume is var (trim, hat, keepsake)
                ? Costume(trim, drawn[$"hat {hat}"], drawn[$"keepsake {keepsake}"])
                : null
        );

    static BotCostumeAccordingToGames[] Wardrobe() =>
        [
            Row("ABC Song", "leaf", "party", "trumpet"),
            Row("Alien Finger", "lilac", "alien", "planet"),
            Row("Alien Keys", "leaf", "alien", "key"),
            Row("BeetleBots", "teal", "bee", "ladybird"),
            Row("Bug Drive", "leaf", "bee", "leaf"),
            Row("Bug Drive Oceans", "marigold", "diver", "seahorse"),
            Row("Bug Drive Space", "marigold", "bee", "rocket"),
            Row("Canopy Trace", "marigold", "leafhat", "pencil"),
            Row("Canopy Trace Cities", "coral", "hard hat", "crayon"),
            Row("Carpet Trace", "rose", "goggles", "carpet"),
            Row("Castle Bells", "teal", "crown", "bell"),
            Row("Clean Bot", "marigold", "cap", "broom"),
            Row("Cloud Count", "teal", "beanie", "cloud"),
            Row("Crab Bubbles", "marigold", "sailor", "crab"),
            Row("Dino Ball", "coral", "spikes", "ball"),
            Row("Energy Girl", "marigold", "goggles", "kite"),
            Row("Fairy Sounds", "rose", "flowers", "wand"),
            Row("Farm Jump", "coral", "straw", "carrot"),
            Row("Frog Choir", "marigold", "frog", "music"),
            Row("Genie In The Lamp", "marigold", "party", "gem"),
            Row("Gingerbread Jump", "coral", "chef", "cookie"),
            Row("Gingerbread Pattern", "teal", "chef", "cupcake"),
            Row("Halloween Candy", "lilac", "witch", "pumpkin"),
            Row("Hero Door", "coral", "goggles", "lightning"),
            Row("Holiday Bot", "leaf", "beanie", "gift"),
            Row("Jumping Jellies", "leaf", "party", "jelly"),
            Row("Jumping Jellies Fairytale", "marigold", "crown", "castle"),
            Row("Jumping Jellies Ocean", "teal", "diver", "jellyfish"),
            Row("Jungle Candy", "marigold", "explorer", "banana"),
            Row("Jurassic Race", "coral", "spikes", "flag"),
            Row("Knight Door", "marigold", "knight", "shield"),
            Row("Knight Keys", "marigold", "knight", "key"),
            Row("Leprechaun Jump", "leaf", "leprechaun", "clover"),
            Row("Letter Doors", "teal", "cap", "door"),
            Row("Letter Doors Space", "lilac", "alien", "moon"),
            Row("Martian Bells", "leaf", "alien", "bell"),
            Row("Monster Egg", "lilac", "horns", "egg"),
            Row("Monster Finger", "rose", "horns", "hand"),
            Row("Monster's Egg F&F2", "lilac", "flowers", "egg"),
            Row("Moon Ball", "teal", "goggles", "moon"),
            Row("Nest Repeat", "leaf", "leafhat", "nest"),
            Row("Number Train", "coral", "cap", "train"),
            Row("Ocean Bubbles", "rose", "diver", "shell"),
            Row("Open The Door", "marigold", "straw", "paintbrush"),
            Row("Penguin Slide", "marigold", "earmuffs", "penguin"),
            Row("Pirate Choir", "teal", "pirate", "accordion"),
            Row("Pirate Jump", "coral", "pirate", "anchor"),
            Row("Pirate Keys", "marigold", "pirate", "key"),
            Row("Polly", "coral", "beret", "parrot"),
            Row("Polly Arctic", "teal", "earmuffs", "snowflake"),
            Row("PuzzleBot", "teal", "party", "puzzle"),
            Row("Robo Repeat", "coral", "hard hat", "robot"),
            Row("Robot Choir", "marigold", "top hat", "microphone"),
            Row("Rocket Zoom", "teal", "goggles", "rocket"),
            Row("Seal Choir", "rose", "sailor", "seal"),
            Row("Shape Box", "lilac", "party", "block"),
            Row("Short Circuit", "teal", "hard hat", "spanner"),
            Row("Snowman Jump", "coral", "top hat", "snowman"),
            Row("Split Messenger", "coral", "beret", "envelope"),
            Row("Syllable Drum", "leaf", "straw", "drum"),
            Row("Syllable Lab", "lilac", "goggles", "magnet"),
            Row("Syllable Runes", "leaf", "wizard", "gem"),
            Row("Tap The Hat", "coral", "top hat", "dice"),
            Row("Tap The Hat Magic", "lilac", "wizard", "rabbit"),
        ];

    static BotCostumeAccordingToGames Row(string game, string trim, string hat, string keepsake) =>
        new(
            game,
            Costume(
                trim,
                Picture($"hat {hat}", c => BotHats.Draw(c, hat)),
                Picture($"keepsake {keepsake}", c => Keepsake(c, keepsake))
            )
        );

    static ScatterbotCostumeObject Costume(string trim, Sprite hat, Sprite keepsake) =>
        new(trim, trim, trim) { hatAccessorySprite = hat, rightAccessorySprite = keepsake };

    static Sprite Picture(string name, Action<SKCanvas> draw) =>
        drawn.TryGetValue(name, out var known) ? known : drawn[name] = Sheet.Add(name, draw, lift: 4);

    static void Keepsake(SKCanvas c, string word)
    {
        using var sticker = Craft.LoadSticker(word);
        c.Sticker(sticker, 0, 0, KeepsakeSize, 0, 0);
    }
}
