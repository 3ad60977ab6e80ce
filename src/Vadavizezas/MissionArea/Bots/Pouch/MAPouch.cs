using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look;
using Corvanta.Look.Paper;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

/// <summary>A colour that a child can choose, and the pouch that goes with it.</summary>
public sealed record MAPouchGroup(string Color, Template Pouch)
{
    /// <summary>With the child's id after it, the setting that holds the chosen colour.</summary>
    public const string ColourKey = "PouchColor";

    public static IReadOnlyList<MAPouchGroup> All { get; } =
    [
        MAPouch.Group("pink", Crayon.Pink),
        MAPouch.Group("red", Crayon.Red),
        MAPouch.Group("blue", Crayon.Blue),
        MAPouch.Group("yellow", Crayon.Yellow),
    ];

    /// <summary>For a scene in whose first seconds nobody is rescued.</summary>
    public static Later Pictures { get; } = new(PouchPictures.Sheet);

    /// <summary>Of the playing child; without a choice, the first.</summary>
    public static MAPouchGroup Chosen =>
        All.FirstOrDefault(group => group.Color == Settings.GetText(ColourKey + DataSystem.ChildId)) ?? All[0];
}

/// <summary>The pouch, with its foot on its object: bots look over its rim, a number and a row of stars count them.</summary>
public sealed class MAPouch : Component
{
    const int BackOrder = -2;
    const int FrontOrder = 3;

    static readonly Vector2 badge = InUnits(new(0, -222));

    readonly List<StageObject> stars = [];
    Sprite socket = null!;

    /// <summary>What is squashed when a bot lands.</summary>
    public StageObject Cloth { get; private set; } = null!;

    public StageObject BotContainerParent { get; private set; } = null!;

    /// <summary>In the place of the number while the pouch is empty.</summary>
    public StageObject BotLogo { get; private set; } = null!;

    /// <summary>The new count, then the one before.</summary>
    public IReadOnlyList<TextRenderer> BotNumbers { get; private set; } = [];

    public Particles Particles { get; private set; } = null!;

    /// <summary>Shows the last text as the new count, and the one before it as the old.</summary>
    public void UpdateBotNumber(string[] texts)
    {
        foreach (var (label, text) in BotNumbers.Zip(texts.Reverse()))
            label.Text = text;
    }

    public void ShowStars(int count)
    {
        foreach (var star in stars.Take(count).Where(star => !star.IsOn))
        {
            star.IsOn = true;
            star.PunchScale(.7f, .5f, vibrato: 4);
        }
    }

    /// <summary>One for each bot that it can hold, none of them showing yet.</summary>
    public void SewStars(int seats)
    {
        if (stars.Count == seats)
            return;
        stars.ForEach(star => star.Parent!.Destroy());
        stars.Clear();
        for (var seat = 0; seat < seats; seat++)
        {
            var place = InUnits(PouchPictures.StarSpot(seat - (seats - 1) / 2f));
            stars.Add(
                Cloth.Put("Socket", OnFront(socket), place).Object.Put("Star", OnFront(PouchPictures.Star)).Object
            );
            stars[seat].IsOn = false;
        }
    }

    internal static MAPouchGroup Group(string colour, string paper)
    {
        var (back, front, socket) = PouchPictures.In(colour, paper);
        return new(
            colour,
            new(
                $"Pouch {colour}",
                pouch => pouch.Add(new MAPouch { socket = socket }).Sew(back, front),
                PouchPictures.Sheet
            )
        );
    }

    static Vector2 InUnits(Vector2 pixels) => new Vector2(pixels.X, -pixels.Y) / Screen.PixelsPerUnit;

    void Sew(Sprite back, Sprite front)
    {
        Cloth = new StageObject("Cloth", Object);
        Cloth.Put("Back", new SpriteRenderer(back) { Order = BackOrder });
        BotContainerParent = new StageObject("Bots", Cloth);
        Cloth.Put("Front", new SpriteRenderer(front) { Order = FrontOrder });
        BotNumbers = [Number("New number"), Number("Old number")];
        BotNumbers[0].Object.LocalScale = new(0, 1, 1);
        BotLogo = BotNumbers[1].Object.Put("Logo", OnFront(PouchPictures.Logo)).Object;
        SewStars(PouchData.Capacity);
        Particles = Object.Put(
            "Particles",
            new Particles(ParticleKind.Confetti) { Order = BackOrder + 1 },
            new(0, 3.4f)
        );

        TextRenderer Number(string name) =>
            Cloth.Put(name, new TextRenderer("", 1.05f) { Order = FrontOrder + 1, Colour = Colour.Ink }, badge);
    }

    static SpriteRenderer OnFront(Sprite picture) => new(picture) { Order = FrontOrder + 1 };
}
