using Corvanta.Look.Games.DinoBall;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A meadow at night, where balls fly over the moon. Down they float, soft and slow.</summary>
sealed class Meadow : Arena
{
    const float MoonRadius = 245;

    static readonly Sheet sheet = new("moon-ball");

    static readonly Sprite night = sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    static readonly Sprite moon = sheet.Add("moon", DrawMoon, lift: 9);
    static readonly Sprite cow = sheet.Add("cow", DrawCow, lift: 9);
    static readonly Sprite[] balls =
    [
        .. new[] { Colour.Plum, Colour.Coral, Colour.Teal }.Select(spots =>
            sheet.Add($"cowhide {spots}", c => DrawBall(c, spots), lift: 9)
        ),
    ];

    readonly SpriteRenderer jumper = new(cow) { Order = 15 };

    public override Sheet Sheet => sheet;

    public override Puppet[] Players => [DishAndSpoon.Dish, DishAndSpoon.Spoon];

    public override string Speaker => "Dish";

    public override float PlayerSize => 1.45f;

    public override Sprite Board => moon;

    public override float Gravity => 0.45f;

    public override float CloseUpSize => Camera.UsualSize;

    public override Sprite Ball(int number) => balls[number % balls.Length];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Night", new SpriteRenderer(night));
        stage.Put("Cow", jumper).Object.IsOn = false;
    }

    // High over the moon, to whoever stands on the other side.
    public override Story Send(Ball ball)
    {
        var side = ball.Object.Position.X < 0 ? 1 : -1;
        yield return ball.Object.JumpTo(Pitch.Ring + new Vector2(side * 3.4f, 0.6f), 3.2f, 1.6f).Eased(Ease.InOutSine);
        ball.Free(new Vector2(side, 0));
    }

    public override void Cheer() => Sounds.SFX_CowHop.Play();

    // Hey diddle diddle.
    public override void Finish()
    {
        Sounds.SFX_CowHop.Play();
        jumper.Object.Position = new Vector3(-9, -2, 0);
        jumper.Object.IsOn = true;
        jumper.Object.LocalAngle = 24;
        jumper.Object.TurnTo(-24, 2.6f).Eased(Ease.InOutSine);
        jumper.Object.JumpTo(new Vector2(9, -2), 5, 2.6f).Eased(Ease.Linear);
    }

    static void DrawBall(SKCanvas c, string spots) =>
        Cut(
            c,
            Oval(0, 0, Pitch.BallRadius * 120),
            Colour.Cream,
            9,
            (k, _) =>
            {
                Fill(k, Blob(-130, -60, -60, -110, -30, -64, -80, -20), spots);
                Fill(k, Blob(60, -110, 124, -50, 96, -10, 50, -60), spots);
                Fill(k, Blob(-40, 130, -70, 80, -10, 66, 50, 96, 40, 130), spots);
            }
        );

    static void DrawCow(SKCanvas c)
    {
        c.Translate(0, 160);
        // In the sky she casts no shadow on the ground.
        c.ClipRect(new SKRect(-300, -600, 300, 1));
        BallParts.Cow(c, 0, 0, 0.8f, Faces.Mood("happy", "open", .4f), 120);
    }

    // Around the plate, which is above the place where balls go.
    static void DrawMoon(SKCanvas c)
    {
        var y = -Pitch.Board.Y * 120;
        Thread(c, 0, y - 400, y - MoonRadius);
        Cut(c, Oval(0, y, MoonRadius), Tone(Colour.Marigold, .5f), 11, Flecks(Colour.Marigold, 60, 6));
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
            Hole(c, Oval(crater, y + height, radius), Tone(Colour.Marigold, .2f), 3);
        Cut(c, Oval(0, y, 158), Colour.Cream, 5);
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
