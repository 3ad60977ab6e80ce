using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A meadow at night, where balls fly over the moon. In the end a cow does, too.</summary>
sealed class Meadow : Arena
{
    const float MoonRadius = 245;

    // Until it hangs just above the grass.
    const float MoonSinks = 4.05f;

    static readonly Sheet sheet = new("moon-ball");

    static readonly Sprite night = sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    static readonly Sprite moon = sheet.Add("moon", DrawMoon, lift: 9);
    static readonly Sprite thread = sheet.Add("thread", DrawThread, area: new SKRect(-6, -1000, 10, -200));
    static readonly Sprite nightcap = sheet.Add("nightcap", DrawNightcap, lift: 5);
    static readonly Sprite[] balls =
    [
        .. new[] { Colour.Plum, Colour.Coral, Colour.Teal }.Select(spots =>
            sheet.Add($"cowhide {spots}", c => DrawBall(c, spots), lift: 9)
        ),
    ];

    static readonly Vector2 hill = Screen.Spot(960, 912);

    // Where the dish and the spoon meet, and then run off together.
    static readonly float[] meeting = [-4.8f, -2.4f];

    readonly Cow cow = new();

    public override Sheet Sheet => sheet;

    public override IEnumerable<Puppet> Onlookers => [CowPuppet.Side, MoonFace.Front];

    public override (Sprite, string) TeamWear => (nightcap, "curl");

    public override Puppet[] Players => [DishAndSpoon.Dish, DishAndSpoon.Spoon];

    public override string Speaker => "Dish";

    public override float PlayerSize => 1.45f;

    public override Sprite Board => moon;

    public override DinoBallAudioDB Regret => Chance.Value < 0.5f ? base.Regret : DinoBallAudioDB.Dialogue_WrongAnswer2;

    public override float Gravity => 0.45f;

    public override float SizeFarUp => 0.6f;

    /// <summary>Each ball comes from its own half of the sky.</summary>
    public override bool Takes(Ball ball) =>
        ball.Side == 0 ? ball.Object.Position.X < Pitch.BallRadius : ball.Object.Position.X > -Pitch.BallRadius;

    public override float CloseUpSize => Camera.UsualSize;

    public override Sprite Ball(int number) => balls[number % balls.Length];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Night", new SpriteRenderer(night));
        stage.Put("Cow", cow).Sized(0.72f).Object.Position = new Vector3(hill, 0);
    }

    // High over the moon, to whoever stands on the other side.
    public override Story Send(Ball ball)
    {
        var side = ball.Object.Position.X < 0 ? 1 : -1;
        yield return ball
            .Object.JumpTo(Pitch.Ring + new Vector2(side * 3.4f, 0.6f), 3.2f, 1.6f)
            .Eased(Ease.InOutSine)
            .Meanwhile(() => cow.LookAt(ball.Object));
        ball.Free(new Vector2(side, 0));
    }

    public override void Cheer() => cow.Hop();

    // Hey diddle diddle.
    public override Story Celebrate(DinoBall game)
    {
        var moon = game.Hoop.Object;
        var face = moon.Put("Face", new Actor(MoonFace.Front) { Order = 2, HasShadow = false }, Pitch.Board);
        face.Play("wake");
        moon.Put("Thread", new SpriteRenderer(thread), Pitch.Board);
        moon.MoveBy(new Vector2(0, -MoonSinks), 2.2f).Eased(Ease.InOutSine);
        yield return Wait.For(cow.TakeRunUp());

        face.Play("marvel");
        yield return cow.Leap().Meanwhile(() => face.LookAt(cow.Object.Position.AsVector2()));
        Particles.Burst(ParticleKind.Stars, moon.Position.AsVector2() + Pitch.Board);
        game.Players.ForEach(player => player.Play("cheer"));
        yield return Wait.Seconds(1);
        yield return cow.Moo();

        yield return Wait.All([.. game.Players.Zip(meeting, (player, x) => player.HopTo(x, hops: 3))]);
        game.Players.ForEach(player => player.Play("cheer"));
        Particles.Burst(ParticleKind.Confetti, new Vector2(meeting.Average(), 0));
        yield return Wait.Seconds(2.2f);
        face.Object.Add(new Toy(() => face.Play("marvel")));
        yield return Encore.IsOver([cow, face, .. game.Players]);
        game.SayGoodbye();
        cow.Play("doze");
        face.Play("doze");
        yield return Wait.All([.. game.Players.Zip(meeting, (player, x) => player.HopTo(x - 8.5f, hops: 5))]);
    }

    static void DrawBall(SKCanvas c, string spots) =>
        c.Cut(
            Oval(0, 0, Pitch.BallRadius * 120),
            Colour.Cream,
            9,
            (k, _) =>
            {
                k.Fill(Blob(-130, -60, -60, -110, -30, -64, -80, -20), spots);
                k.Fill(Blob(60, -110, 124, -50, 96, -10, 50, -60), spots);
                k.Fill(Blob(-40, 130, -70, 80, -10, 66, 50, 96, 40, 130), spots);
            }
        );

    static void DrawThread(SKCanvas c) => c.Thread(0, -1000, -MoonRadius);

    static void DrawNightcap(SKCanvas c)
    {
        c.Cut(
            D("M-62 0 Q-44 -96 30 -116 Q92 -126 122 -66 Q84 -84 62 -66 Q60 -30 62 0Z"),
            Colour.Cream,
            5,
            Stripes("#C9BBA8", 9, 30, 70, .6f)
        );
        c.Cut(Oval(122, -56, 20), Colour.Cream, 4);
        c.Cut(Box(-72, -16, 144, 30, 14), Colour.Cream, 4);
    }

    // Around the plate, which is above the place where balls go.
    static void DrawMoon(SKCanvas c)
    {
        var y = -Pitch.Board.Y * 120;
        c.Thread(0, y - 400, y - MoonRadius);
        c.Cut(Oval(0, y, MoonRadius), Tone(Colour.Marigold, .5f), 11, Flecks(Colour.Marigold, 60, 6));
        foreach (
            var (crater, height, radius) in new[]
            {
                (-186, -96, 34),
                (-204, 40, 22),
                (176, 122, 38),
                (208, -40, 20),
                (40, 212, 19),
            }
        )
            c.Hole(Oval(crater, y + height, radius), Tone(Colour.Marigold, .2f), 3);
        c.Cut(Oval(0, y, 158), Colour.Cream, 5);
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#27305E", "#6B6AA0", 900, Flecks(Colour.Cream, 90, 5));
        Backdrop.HangingStars(c, 5, 9, 60, 130, 1860, 470);
        Backdrop.Hills(c, "#4F5C92", 9, 8, null, 720, 660, 700, 760, 720, 650, 690);
        Backdrop.Hills(c, "#3F6E78", 10, 8, Craft.Leaves("#5B8A8E", 70, .3f), 860, 830, 880, 860, 840, 870, 850);
        Backdrop.Hills(c, "#4C7A72", 12, 8, Craft.Leaves("#6B9A86", 60, .35f), 985, 970, 990, 1000, 985, 970, 980);
    }
}
