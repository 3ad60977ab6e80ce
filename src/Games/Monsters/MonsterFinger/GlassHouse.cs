using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>An alien grows hands in flower pots.</summary>
sealed class GlassHouse : HandLook
{
    const float Bench = 1012;
    const float PotSize = 1.2f;
    const float LargestHand = 1.22f;

    // In pixels: so much room each finger takes beside those of the next pot.
    const float FingerRoom = 123;

    // Where the wrists come out of the soil.
    const float Wrists = 780;

    static readonly Sheet sheet = new("alien-finger") { Zoom = 1.3f };

    static readonly Sprite house = sheet.Add("house", DrawHouse, area: Sheet.WholeScreen);
    static readonly string[] skins = [Colour.Teal, Colour.Leaf, Colour.Rose, Colour.Lilac];
    static readonly string[] clays = [Colour.Coral, Colour.Lilac, Colour.Teal, Colour.Marigold];
    static readonly HandPaper[] hands = [.. skins.Select(skin => HandPaper.Stalky(sheet, $"hand {skin}", skin))];
    static readonly Sprite[] pots =
    [
        .. clays.Select((clay, i) => sheet.Add($"pot {i}", c => DrawPot(c, clay), lift: 10)),
    ];
    static readonly (Sprite, Sprite) label = (
        sheet.Add("label", c => DrawLabel(c, Colour.Cream), lift: 5),
        sheet.Add("label back", c => DrawLabel(c, Colour.Sand, Dots(Colour.Kraft, 5, 26, .5f)), lift: 5)
    );

    // The colours go round, so that two plays seldom look alike.
    int? shade;
    float handSize;

    public override IEnumerable<Asset> Needs => [sheet];

    public override Troupe Troupe => Troupe.Aliens;

    // All pots stay in sight, and so does their gardener.
    public override float CloseUpSize => 4.8f;

    public override Sounds Music => Sounds.bgmAlien;
    public override Sounds Victory => Sounds.victoryAlien;
    public override Sounds HandComes => Sounds.handIntro2;
    public override Sounds FingerRises => Sounds.fingerUpAlien;
    public override Sounds Jazz => Sounds.handJazzAlien;

    public override void PutScenery(StageObject stage) => stage.Put("House", new SpriteRenderer(house), Corner);

    public override Hand PutHand(
        StageObject stage,
        int number,
        int count,
        Question question,
        LetterColours colours,
        Lesson lesson
    )
    {
        var gap = count switch
        {
            <= 2 => 640,
            3 => 490,
            _ => 385,
        };
        var x = 850 + (number - (count - 1) / 2f) * gap;
        var most = lesson.Questions.Max(each => Math.Min(each.Parts.Count, MostFingers));
        handSize = Math.Min(LargestHand, gap / (most * FingerRoom));
        shade ??= Chance.Range(0, skins.Length);
        var look = (number + shade.Value) % skins.Length;
        var card = new Card(question, lesson, colours, label, isSecret: true);
        var hand = stage.Put(
            $"Hand {question}",
            new Hand(question, colours, hands[look], card),
            Screen.Spot(x, Wrists)
        );
        hand.Object.LocalScale = default;
        var pot = stage.Put($"Pot {number}", new SpriteRenderer(pots[look]), Screen.Spot(x, Bench));
        pot.Object.Put("Label", card, new Vector2(0, 0.62f));
        pot.Sized(PotSize).With(new Toy(hand.Touch));
        return hand;
    }

    public override void PutHost(StageObject stage, Performer host) =>
        stage.Put("Host", host, Screen.Spot(1640, 1165)).Sized(1.25f);

    public override Tween Bring(Hand hand) => hand.ScaleTo(handSize, 0.7f).Eased(Ease.OutBack);

    public override Beat TakeAway(Hand hand) => hand.ScaleTo(0, 0.4f).Eased(Ease.InBack);

    public override Beat Reveal(Hand hand)
    {
        Sounds.fingerOutAlien.Play();
        return hand.Card.TurnRound();
    }

    static void DrawHouse(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FA63C", "#F1E79A", 760, Flecks(Colour.Cream, 60, 5, 4));
        c.Thread(1500, -40, 160);
        c.Cut(Oval(1500, 260, 100), "#F9F1BC", 8, Flecks("#C9C46A", 40, 12));
        RocketParts.Planet(c, 420, 230, 46, Colour.Coral, Colour.Cream);
        DrawPanes(c);
        Backdrop.Hills(c, "#6B4472", 12, 9, Flecks("#8A5C8E", 120, 7, 9), 930, 940, 900, 910, 900, 940, 930);
        c.Cut(Box(130, Bench - 2, 1440, 44, 10), Colour.Kraft, 13, Wood(Colour.Bark, 9, .45f));
        foreach (var x in new[] { 200f, 1500f })
            c.Cut(Box(x - 17, Bench + 38, 34, 200, 4), Colour.Bark, 7, Wood(Colour.Ink, 8, .3f, true));
    }

    // Tracing paper between ribs.
    static void DrawPanes(SKCanvas c)
    {
        const string arch = "M180 960 V420 Q180 130 960 120 Q1740 130 1740 420 V960";
        c.Fill(D(arch + "Z"), Colour.Cream, .3f);
        for (var x = 180; x <= 1740; x += 260)
        {
            var side = (x - 960) / 780f;
            var rib = FormattableString.Invariant(
                $"M{x} 980 V420 Q{x} {150 + 130 * side * side} {960 + (x - 960) * .25f} 122"
            );
            c.Cut(Strip(D(rib), 15), Colour.Cream, 6);
        }
        c.Cut(Strip(D("M180 420 Q960 360 1740 420"), 14), Colour.Cream, 6);
        c.Cut(Strip(D(arch), 24), Tone(Colour.Plum, .1f), 9);
        c.Cut(Oval(960, 112, 30), Colour.Coral, 6);
    }

    // (0, 0) is the middle of its foot.
    static void DrawPot(SKCanvas c, string clay)
    {
        c.Cut(Leafy(0, -160, 110, 34, 9), "#4A2D46", 4);
        c.Cut(Poly(12, -122, -162, 122, -162, 88, 2, -88, 2), clay, 10, Stripes(Tone(clay, .3f), 12, 46, 90, .5f));
        c.Cut(Box(-136, -178, 272, 40, 12), Tone(clay, -.15f), 7);
    }

    static void DrawLabel(SKCanvas c, string colour, Print? print = null) =>
        c.Cut(Box(-70, -58, 140, 116, 20), colour, 5, print);
}
