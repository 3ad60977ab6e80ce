using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.HandWash;

/// <summary>Three little stories of four pictures, about children and their hands.</summary>
sealed class Comic(int number) : Component
{
    const float Width = 640;
    const float Height = 450;

    public static readonly Sheet Sheet = new("washing comics");

    static readonly Sprite page = Sheet.Add("page", DrawPage, area: Sheet.WholeScreen);

    static readonly IReadOnlyList<SoundTable> words =
    [
        .. Enumerable.Range(1, 3).Select(strip => SoundTable.Named($"Covid19.GameManager.ComicStrips{strip}")),
    ];

    static readonly Panel[][] strips =
    [
        [
            new("#F7DDA0", [(6, -110, "happy", "open")], [("paintbrush", 130, 10, 190)]),
            new("#F2C9A0", [(6, 170, "happy", "smile")], [("grandma", -190, 20, 190), ("bread", 0, 60, 170)]),
            new("#CFE0B0", [(6, -130, "wide", "o")], [("dirty", 130, 10, 220)]),
            new("#BFE0EE", [(6, -130, "happy", "open")], [("sink", 110, 30, 210), ("soap", 240, -100, 90)]),
        ],
        [
            new("#CFE0B0", [(7, -150, "happy", "smile")], [("dog", 60, 50, 190), ("spade", 230, 0, 150)]),
            new("#E6C9A4", [(7, -110, "shut", "open")], [("mud", 130, 60, 210)]),
            new("#F7DDA0", [(7, -110, "wide", "o")], [("nose", 140, 0, 190)]),
            new("#BFE0EE", [(7, 190, "happy", "open")], [("father", -190, 20, 190), ("sink", 0, 50, 180)]),
        ],
        [
            new("#D9CBE8", [(4, -130, "shut", "open")], [("sneeze", 130, 10, 220)]),
            new("#F3C6B8", [(4, -170, "open", "smile"), (1, 170, "happy", "open")], [("music", 0, -70, 120)]),
            new("#F7DDA0", [(4, -130, "open", "o")], [("wash", 130, 10, 210)]),
            new("#BFE0EE", [(4, -180, "happy", "open"), (1, 180, "happy", "open")], [("dance", 0, 20, 190)]),
        ],
    ];

    static readonly IReadOnlyList<IReadOnlyList<Sprite>> pictures =
    [
        .. strips
            .Index()
            .Select(strip =>
                strip
                    .Item.Index()
                    .Select(panel =>
                        Sheet.Add($"strip {strip.Index + 1} picture {panel.Index + 1}", panel.Item.Draw, lift: 8)
                    )
                    .ToList()
            ),
    ];

    readonly SoundSource voice = new();

    public static int Count => strips.Length;

    public static IEnumerable<Asset> Needs => [Sheet, .. words];

    /// <summary>Picture by picture. Who has seen enough of one taps on.</summary>
    public Story Tell()
    {
        foreach (var (place, picture) in pictures[number].Index())
        {
            var spot = Screen.Spot(960 + (place % 2 == 0 ? -350 : 350), 345 + place / 2 * 500);
            var shown = Object.Put("Picture", new SpriteRenderer(picture) { Order = Washroom.Comic + 1 }, spot);
            shown.Object.LocalScale = new Vector3(0.2f, 0.2f, 1);
            shown.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
            WashSounds.SFX_ZoomIn.Play();
            yield return Wait.Seconds(0.35f);
            var presses = Input.Presses;
            yield return Wait.Any(voice.Play(words[number].Entries[place]), Wait.Until(() => Input.Presses > presses));
            voice.Stop();
            yield return Wait.Seconds(0.25f);
        }
        yield return Wait.Seconds(0.4f);
        WashSounds.SFX_ZoomOut.Play();
        yield return this.MoveYTo(11, 0.6f).Eased(Ease.InBack);
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object
            .Put("Page", new SpriteRenderer(page) { Order = Washroom.Comic }, Washroom.Corner)
            .With(new Tappable { Tapped = { () => WashSounds.SFX_BubblePop.Play() } });
    }

    static void DrawPage(SKCanvas c)
    {
        Backdrop.Wall(c, "#8FB9CC", Dots("#A5C8DA", 9, 46, .8f));
        Cut(c, Box(210, 60, 1500, 1080, 20), Colour.Cream, 14);
    }

    sealed record Panel(
        string Wall,
        (int Who, float X, string Eyes, string Mouth)[] Children,
        (string Picture, float X, float Y, float Size)[] Things
    )
    {
        public void Draw(SKCanvas c)
        {
            Cut(c, Box(-Width / 2 - 12, -Height / 2 - 12, Width + 24, Height + 24, 10), Colour.Cream, 0);
            Hole(
                c,
                Box(-Width / 2, -Height / 2, Width, Height, 8),
                Wall,
                7,
                () =>
                {
                    Fill(c, Box(-Width / 2, 120, Width, 120, 0), Tone(Wall, -.16f));
                    foreach (var (who, x, eyes, mouth) in Children)
                        Folk.Bust(c, x, Height / 2, 1.45f, who, new Pose { Eyes = eyes, Mouth = mouth });
                    foreach (var (picture, x, y, size) in Things)
                        Sticker(c, picture, x, y, size);
                }
            );
        }
    }
}
