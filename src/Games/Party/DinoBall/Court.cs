/*
 * Gives the game its sports look: a hall, two rows of cheering bots, a hoop and striped leather
 * balls. The sprites belong to the class and share one sheet, while the fans and their excitement
 * belong to one court. PutScenery must run before Cheer can move anybody, as it fills the list of
 * rows. Send takes over a ball that has been caught, leads it through the ring and hands it back
 * to physics.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A ball court with a hoop in its middle and two rows of bots who watch.</summary>
sealed class Court : Arena
{
    const float HoopSize = 1.06f;
    const int MostExcitement = 3;

    static readonly string[] shells = [Colour.Rose, Colour.Egg, Colour.Sand, Colour.Lilac, Colour.Leaf];
    static readonly string[] leathers = [Colour.Coral, Colour.Marigold, Colour.Lilac, Colour.Leaf];

    /// <summary>
    /// Static fields are set from top to bottom, so the sheet must stay above the sprites added to
    /// it, just as leathers must stay above balls.
    /// </summary>
    static readonly Sheet sheet = new("dino-ball");

    static readonly Sprite hall = sheet.Add("hall", DrawHall, area: Sheet.WholeScreen);
    static readonly Sprite backFans = sheet.Add("back fans", c => DrawFans(c, 0), area: new SKRect(0, 430, 1920, 660));
    static readonly Sprite backBench = sheet.Add(
        "back bench",
        c => DrawBench(c, 0),
        area: new SKRect(0, 570, 1920, 730)
    );
    static readonly Sprite frontFans = sheet.Add(
        "front fans",
        c => DrawFans(c, 1),
        area: new SKRect(0, 550, 1920, 790)
    );
    static readonly Sprite floor = sheet.Add("floor", DrawFloor, area: new SKRect(0, 680, 1920, 1200));
    /// <summary>
    /// A single space instead of a word leaves the cream field blank.
    /// </summary>
    static readonly Sprite hoop = sheet.Add(
        "hoop",
        c => BallParts.Hoop(c, 0, 0, HoopSize, " ", null, Colour.Plum),
        lift: 9
    );
    static readonly Sprite rim = sheet.Add("rim", DrawRim, lift: 4);

    static readonly Sprite sweatband = sheet.Add("sweatband", DrawSweatband, lift: 4);

    /// <summary>
    /// One ball for each leather, with an empty text so that no tag is drawn on it.
    /// </summary>
    static readonly Sprite[] balls =
    [
        .. leathers.Select(
            (leather, i) =>
                sheet.Add($"ball {i}", c => BallParts.Ball(c, 0, 0, Pitch.BallRadius * 120, "", leather), lift: 9)
        ),
    ];

    /// <summary>
    /// Back row first; Cheer uses the position in this list as the delay.
    /// </summary>
    readonly List<StageObject> fans = [];
    int excitement;

    public override Sheet Sheet => sheet;

    public override Puppet[] Players => [DinoPuppet.Spiky, DinoPuppet.Shy];

    public override string Speaker => "Rory";

    public override float PlayerSize => 1.25f;

    public override bool Darkens => true;

    public override (Sprite, string) TeamWear => (sweatband, "head");

    public override Sprite Board => hoop;

    public override Sprite? Rim => rim;

    /// <summary>
    /// Numbers beyond the last ball start again: with four leathers, 5 gives ball 1. A number below
    /// 0 would fall outside the array.
    /// </summary>
    public override Sprite Ball(int number) => balls[number % balls.Length];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Hall", new SpriteRenderer(hall));
        fans.Add(stage.Put("Back fans", new SpriteRenderer(backFans)).Object);
        stage.Put("Back bench", new SpriteRenderer(backBench));
        fans.Add(stage.Put("Front fans", new SpriteRenderer(frontFans)).Object);
        stage.Put("Floor", new SpriteRenderer(floor));
    }

    public override Story Send(Ball ball)
    {
        // First an arc to a point 1.5 above the ring, then straight down through it to 1.9 below,
        // getting faster.
        yield return ball.Object.JumpTo(Pitch.Ring + new Vector2(0, 1.5f), 1, 0.55f).Eased(Ease.Linear);
        DinoBallAudioDB.SFX_Shot.Play();
        yield return ball.Object.MoveTo(Pitch.Ring - new Vector2(0, 1.9f), 0.35f).Eased(Ease.InQuad);
        // The ball is still led when the tweens end and would hang in the air. A downward speed of
        // 6 lets it fall on without a stop.
        ball.Free(new Vector2(0, -6));
    }

    // With each goal they leap higher from their benches.
    public override void Cheer()
    {
        DinoBallAudioDB.SFX_DinoSlideUp.Play();
        // The first goal gives leaps of 0.35 that take 0.45 seconds; from the third on they stay
        // at 1.05 and 0.55. The front row starts 0.12 seconds after the back row.
        excitement = Math.Min(excitement + 1, MostExcitement);
        foreach (var (i, row) in fans.Index())
            row.JumpTo(Pitch.Corner, 0.35f * excitement, 0.4f + 0.05f * excitement)
                .After(0.12f * i)
                .Times(4)
                .Then(() => DinoBallAudioDB.SFX_DinoSlideDown.Play());
    }

    public override Story Celebrate(DinoBall game) => game.RainBalls();

    // Around the forehead of a dinosaur.
    static void DrawSweatband(SKCanvas c) =>
        c.Cut(
            D("M-78 -146 Q10 -182 100 -146 L104 -116 Q10 -152 -82 -116Z"),
            Colour.Cream,
            4,
            Stripes("#C9BBA8", 8, 24, 0, .7f)
        );

    static void DrawHall(SKCanvas c)
    {
        Backdrop.Sky(c, "#A9B8DC", "#C8D0E6", 800, Stripes("#93A5D0", 54, 150, 0, .28f));
        foreach (var side in new[] { -1, 1 })
            c.Thread(960 + side * 180, -40, 130);
    }

    static void DrawFans(SKCanvas c, int row)
    {
        for (var i = 0; i < 11; i++)
        {
            var mood = Faces.Mood((i + row) % 3 == 0 ? "open" : "happy", "open", i < 5 ? .6f : -.6f, -.4f);
            // Steps of two through five shells visit 0, 2, 4, 1, 3, so neighbours differ; row
            // shifts the start.
            mood.Shell = Tone(shells[(i * 2 + row) % shells.Length], .12f);
            mood = mood.Turn("armL", i % 2 == 0 ? 120 : 30).Turn("armR", i % 3 == 0 ? -120 : -30);
            // Bots stand 178 apart; the front row is 80 further right and 120 lower, so its heads
            // show between those behind.
            using var _ = c.At(70 + i * 178 + row * 80, 630 + row * 120, .62f);
            Bots.Front.Draw(c, 0, 0, 1, mood);
        }
    }

    static void DrawBench(SKCanvas c, int row) =>
        c.Cut(Box(-20, 584 + row * 120, 1960, 160, 4), row == 0 ? "#8C9AC8" : "#7684B8", 7, Wood("#5F6DA0", 20, .3f));

    static void DrawFloor(SKCanvas c)
    {
        // The front bench is part of the floor's sprite, which is put after the front fans and so
        // covers their lower part. The boards drawn next overlap the bench from y 800 on.
        DrawBench(c, 1);
        c.Cut(Box(-20, 800, 1960, 90, 4), Colour.Coral, 9, Stripes(Colour.Cream, 60, 170, 30, .85f));
        c.Cut(Box(-20, 884, 1960, 340, 2), "#E3B277", 8, Wood(Colour.Kraft, 26, .5f));
        c.Ink(Oval(960, 1090, 420, 96), Colour.Cream, 13, .9f);
        c.Ink(Line(0, 916, 1920, 916), Colour.Cream, 12, .9f);
    }

    // The half of the ring that is in front of a ball in it.
    static void DrawRim(SKCanvas c)
    {
        // The strings and the ring repeat numbers from BallParts.Hoop, and the same scale lays
        // them exactly over the hoop. Change both together.
        c.Scale(HoopSize);
        // Steps of two take every second string of one slant, enough to pass in front of the ball.
        for (var i = -3; i <= 3; i += 2)
            c.Cut(Strip(D($"M{i * 36} 26 Q{i * 34 + 12} 86 {i * 22 + 12} 150"), 8), Colour.Cream, 2);
        c.Cut(Minus(And(Oval(0, 10, 136, 34), Box(-200, 8, 400, 60, 0)), Oval(0, 4, 112, 22)), Colour.Coral, 5);
    }
}
