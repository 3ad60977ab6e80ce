using Corvanta.Look.Classic.HandWash;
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

    // Arjan, Lucia and Ben, with the colours of their hands.
    static readonly (int Face, string Skin, string Sleeve) arjan = (6, Tone(Colour.Kraft, -.14f), Colour.Cream);
    static readonly (int Face, string Skin, string Sleeve) lucia = (7, Tone(Colour.Kraft, -.3f), Colour.Rose);
    static readonly (int Face, string Skin, string Sleeve) ben = (5, "#F3C9AC", Colour.Plum);
    const int Kofi = 4;
    const int Mei = 1;

    static readonly Panel[][] strips =
    [
        [
            new("#F7DDA0", arjan, -130, "happy", "open") { Things = [("paintbrush", 130, 10, 190)] },
            new("#F2C9A0", arjan, 170, "happy", "smile")
            {
                Things = [("grandma", -190, 20, 190), ("bread", 0, 60, 170)],
            },
            new("#CFE0B0", arjan, -150, "wide", "o") { OnHands = [Colour.Coral, Colour.Lapis] },
            new("#BFE0EE", arjan, -130, "happy", "open") { Things = [("sink", 110, 30, 210), ("soap", 240, -100, 90)] },
        ],
        [
            new("#CFE0B0", lucia, -150, "happy", "smile") { Things = [("dog", 60, 50, 190), ("spade", 230, 0, 150)] },
            new("#E6C9A4", lucia, -150, "shut", "open") { OnHands = [Colour.Bark, "#6E4A3A"] },
            new("#F7DDA0", lucia, -20, "wide", "o") { IsScratching = true, OnHands = [Colour.Bark, "#6E4A3A"] },
            new("#BFE0EE", lucia, 190, "happy", "open") { Things = [("father", -190, 20, 190), ("sink", 0, 50, 180)] },
        ],
        [
            new("#D9CBE8", ben, -20, "shut", "open") { IsScratching = true, OnHands = [Colour.Egg, Colour.Leaf] },
            new("#F3C6B8", ben, -205, "open", "smile") { HasFriends = true, Things = [("music", -110, -140, 120)] },
            new("#F7DDA0", ben, -150, "open", "o") { OnHands = [Colour.Egg, Colour.Leaf] },
            new("#BFE0EE", ben, -205, "happy", "open") { HasFriends = true, Things = [("music", 105, -150, 120)] },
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
        c.Cut(Box(210, 60, 1500, 1080, 20), Colour.Cream, 14);
    }

    /// <param name="Child">Its place is <paramref name="X"/>.</param>
    sealed record Panel(string Wall, (int Face, string Skin, string Sleeve) Child, float X, string Eyes, string Mouth)
    {
        static readonly (float X, float Y, float Size)[] blots =
        [
            (-40, -110, 26),
            (34, -150, 20),
            (-76, -262, 17),
            (10, -318, 18),
            (60, -60, 17),
            (74, -250, 14),
        ];

        public (string Picture, float X, float Y, float Size)[] Things { get; init; } = [];

        /// <summary>The colours of what sticks to the child's hands, if they are shown.</summary>
        public string[] OnHands { get; init; } = [];

        /// <summary>One of them is at its nose.</summary>
        public bool IsScratching { get; init; }

        public bool HasFriends { get; init; }

        public void Draw(SKCanvas c)
        {
            c.Cut(Box(-Width / 2 - 12, -Height / 2 - 12, Width + 24, Height + 24, 10), Colour.Cream, 0);
            using var _ = c.InHole(Box(-Width / 2, -Height / 2, Width, Height, 8), Wall, 7);
            DrawInside(c);
        }

        void DrawInside(SKCanvas c)
        {
            c.Fill(Box(-Width / 2, 120, Width, 120, 0), Tone(Wall, -.16f));
            var scale = HasFriends ? 1.3f : 1.45f;
            Folk.Bust(c, X, Height / 2, scale, Child.Face, new Pose { Eyes = Eyes, Mouth = Mouth });
            if (HasFriends)
                foreach (var (x, face) in new[] { (0, Kofi), (205, Mei) })
                    Folk.Bust(c, x, Height / 2, scale, face, new Pose { Eyes = "happy", Mouth = "open" });
            foreach (var (picture, x, y, size) in Things)
                c.Sticker(picture, x, y, size);
            if (IsScratching)
                DrawHand(c, X + 84, 196, -28, isRight: false, size: .36f);
            else if (OnHands.Length > 0)
                foreach (var side in (int[])[-1, 1])
                    DrawHand(c, 135 + 84 * side, 170, 7 * side, isRight: side < 0);
        }

        void DrawHand(SKCanvas c, float x, float y, float turn, bool isRight, float size = .52f)
        {
            using var _ = c.At(x, y, size, turn);
            WashParts.Hand(c, 0, 0, 1, 0, Child.Skin, Child.Sleeve, .7f, isRight);
            foreach (var (number, (left, top, radius)) in blots.Index())
                c.Cut(Oval(left, top, radius), OnHands[number % OnHands.Length], 2);
        }
    }
}
