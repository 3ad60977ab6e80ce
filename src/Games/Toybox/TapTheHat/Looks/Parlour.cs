using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>At home: hats on a chest of drawers and on the coat stand.</summary>
sealed class Parlour : Dressing
{
    const float DrawerWidth = 420;
    const float DrawerHeight = 170;
    const int HookRow = 60;
    const float FinaleRow = 600;
    const float Nearer = 2;

    static readonly int[] portraitColumns = [1340, 1450, 1560];
    static readonly (int Y, int Radius)[] people = [(300, 94), (566, 76), (380, 80)];
    static readonly Sheet sheet = new("tap-the-hat");
    static readonly Sprite room = sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    static readonly Sprite chest = sheet.Add("chest", DrawChest, area: new SKRect(60, 420, 1360, 1200));
    static readonly Sprite hole = sheet.Add("hole", DrawHole);
    static readonly Sprite drawer = sheet.Add("drawer", DrawOpenDrawer);
    static readonly Sprite hatBox = sheet.Add("hat box", DrawHatBox);
    static readonly Sprite stand = sheet.Add("stand", DrawStand);
    static readonly Sprite[] portraits =
    [
        sheet.Add("portrait 1", c => DrawPortrait(c, people[0], 2, Colour.Teal), lift: 5),
        sheet.Add("portrait 2", c => DrawPortrait(c, people[1], 5, Colour.Marigold), lift: 5),
        sheet.Add("portrait 3", c => DrawPortrait(c, people[2], 0, Colour.Lilac), lift: 5),
    ];

    static readonly string front = Tone(Colour.Teal, .16f);

    static readonly (float X, float Y)[] drawers = [(460, 612), (920, 612), (460, 798), (920, 798)];

    readonly List<SpriteRenderer> family = [];

    public override Sheet Sheet => sheet;

    public override Puppet[] Hoppers => HatPuppets.All;

    public override Vector2[] Perches =>
        [Screen.Spot(360, 456), Screen.Spot(690, 456), Screen.Spot(1020, 456), Screen.Spot(1690, 606)];

    public override Hideout[] Hideouts =>
        [
            new(Screen.Spot(drawers[2].X, drawers[2].Y + 10), drawer, hole),
            new(Screen.Spot(drawers[3].X, drawers[3].Y + 10), drawer, hole),
            new(Screen.Spot(drawers[1].X, drawers[1].Y + 10), drawer, hole),
            new(Screen.Spot(1400, 1040), hatBox),
        ];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Room", new SpriteRenderer(room), Screen.Spot(0, 0));
        foreach (var (i, x) in portraitColumns.Index())
            family.Add(
                stage
                    .Put($"Portrait {i}", new SpriteRenderer(portraits[i]), Screen.Spot(x, HookRow))
                    .With(new Toy(() => TapTheHatAudioDB.Genie_In_the_Lamp_Wiggle.Play()) { Swings = true })
            );
        stage.Put("Chest", new SpriteRenderer(chest), Screen.Spot(0, 0)).With(Heavy());
        stage.Put("Stand", new SpriteRenderer(stand), Screen.Spot(1690, 1108)).With(Heavy());
    }

    public override Beat SetStage() =>
        Wait.All([
            .. family.Select(
                (portrait, i) =>
                {
                    portrait.Order = Hopper.InFront - 1;
                    var hook = Screen.Spot(FinaleColumn(i), FinaleRow - (people[i].Y - HookRow) * Nearer);
                    return portrait.MoveTo(hook, 0.8f).Eased(Ease.InOutSine).With(portrait.ScaleTo(Nearer, 0.8f));
                }
            ),
        ]);

    /// <summary>The family comes down from the wall, and puts them on.</summary>
    public override (Vector2 At, float Size) Finale(int place)
    {
        if (place == 0)
            return (Middle, 1);
        var forehead = 0.42f * people[place - 1].Radius * Nearer;
        return (Screen.Spot(FinaleColumn(place - 1), FinaleRow - forehead), 1.25f);
    }

    static float FinaleColumn(int portrait) => 960 + 480 * (portrait - 1);

    static void DrawPortrait(SKCanvas c, (int Y, int Radius) place, int who, string colour)
    {
        var (y, r) = place;
        c.Thread(0, 0, y - 60 - r);
        Folk.Avatar(c, 0, y - 60, r, who, colour, Faces.Mood("happy"), Colour.Kraft);
    }

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#C3CE9C",
            "#D9DBB0",
            900,
            Both(Stripes("#A9BA80", 40, 116, 0, .35f), Leaves("#8FA668", 116, .35f))
        );
        Backdrop.Floor(c, 1000, "#9A6243", Prints.Boards(Colour.Bark), Colour.Cream);
        c.Cut(Oval(960, 1150, 900, 96), "#C96A55", 4, Dots(Colour.Cream, 9, 60, .5f));
        c.Cut(Oval(960, 1146, 780, 68), Tone(Colour.Rose, .1f), 2);
        Props.Valance(c, 1920, 74, "#2E4A46");
    }

    static void DrawChest(SKCanvas c)
    {
        c.Ground(690, 1104, 1020);
        foreach (var x in new[] { 280, 1100 })
            c.Cut(Box(x - 30, 1030, 60, 78, 12), Tone(Colour.Teal, -.4f), 5);
        c.Cut(Box(210, 476, 960, 580, 22), Colour.Teal, 13, Wood(Colour.Pine, 22, .3f));
        c.Cut(Box(180, 448, 1020, 48, 14), Tone(Colour.Teal, .26f), 9);
        foreach (var (x, y) in drawers)
            DrawFront(c, x, y, DrawerWidth, DrawerHeight);
        DrawFront(c, 690, 978, 880, 136);
    }

    static void DrawFront(SKCanvas c, float x, float y, float width, float height)
    {
        c.Cut(Box(x - width / 2, y - height / 2, width, height, 12), front, 5, Wood(Tone(front, -.4f), 16, .25f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(x + side * width * .28f, y, 18), Colour.Marigold, 5);
    }

    // Both are drawn from the place where a hat's brim rests, a little below the upper edge of the front.
    static void DrawHole(SKCanvas c) =>
        c.Hole(Box(-DrawerWidth / 2 + 6, -95, DrawerWidth - 12, DrawerHeight, 8), "#43304A", 10);

    static void DrawOpenDrawer(SKCanvas c)
    {
        var (width, lit) = (DrawerWidth + 16, Tone(front, .1f));
        c.Cut(Box(-width / 2, -26, width, 130, 12), lit, 13, Wood(Tone(lit, -.4f), 16, .25f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(side * width * .28f, 42, 18), Colour.Marigold, 5);
    }

    static void DrawHatBox(SKCanvas c)
    {
        c.Ground(0, 96, 280);
        c.Cut(Poly(10, -132, -34, 132, -34, 120, 94, -120, 94), Colour.Rose, 9, Stripes(Colour.Cream, 12, 40, 0, .6f));
        c.Cut(Box(-142, -46, 284, 34, 12), Colour.Plum, 6);
        c.Cut(Oval(0, 26, 30), Colour.Cream, 4);
    }

    static void DrawStand(SKCanvas c)
    {
        c.Ground(0, 2, 230);
        c.Cut(Box(-13, -508, 26, 500, 8), Colour.Bark, 8, Wood(Colour.Ink, 6, .3f, true));
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M0 -48 Q{side * 60} -48 {side * 92} 0"), 24), Colour.Bark, 5);
            c.Cut(Strip(D($"M0 -418 Q{side * 70} -418 {side * 84} -468"), 18), Colour.Bark, 5);
        }
        c.Cut(
            D("M-106 -468 L-128 -208 L-80 -204 L-64 -448Z"),
            Tone(Colour.Coral, -.14f),
            6,
            Stripes(Colour.Cream, 14, 46, 90)
        );
        c.Cut(Oval(0, -514, 24), Colour.Marigold, 5);
    }
}
