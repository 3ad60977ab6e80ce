using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>A penguin slides home on its belly, over the sounds of a word.</summary>
sealed class Arctic : Journey
{
    const float RollSeconds = 2.2f;

    static readonly int[] chickColumns = [1520, 1420];

    static readonly Way[] ways =
    [
        new((170, 420), (560, 400), (520, 960), (1000, 960), (1300, 960), (1340, 800), (1640, 800)),
        new((170, 480), (420, 460), (460, 720), (760, 720), (1060, 720), (1080, 990), (1640, 940)),
        new((170, 400), (420, 400), (420, 900), (760, 900), (1120, 900), (1040, 600), (1640, 820)),
    ];

    static readonly Sheet sheet = new("penguin-slide");
    static readonly Sprite land = sheet.Add("land", DrawLand, area: Sheet.WholeScreen);
    static readonly Sprite sun = sheet.Add("sun", c => Props.Sun(c, 0, 240, 84, top: 0), lift: 9);
    static readonly Sprite house = sheet.Add("igloo", DrawIgloo);
    static readonly Sprite ring = sheet.Add("ring", c => ZoomParts.Sound(c, 0, 0, 84, "", Colour.Plum), lift: 6);
    static readonly Sprite rays = sheet.Add(
        "rays",
        c => c.Cut(Star(0, 0, 124, 14, .8f, -84, 6), Colour.Marigold, 7),
        lift: 7
    );
    static readonly Sprite snowball = sheet.Add("snowball", DrawSnowball, lift: 6);
    static readonly Sprite[] chicks =
    [
        sheet.Add("chick 0", c => DrawChick(c, .9f, Colour.Marigold)),
        sheet.Add("chick 1", c => DrawChick(c, .7f, Colour.Teal)),
    ];
    static readonly (Way, Sprite)[] tracks =
    [
        .. ways.Select(
            (way, i) =>
                (
                    way,
                    sheet.Add(
                        $"track {i}",
                        c => ZoomParts.Track(c, way.Drawn(), "#8CC3D2", 110),
                        area: Sheet.WholeScreen
                    )
                )
        ),
    ];

    static readonly Sprite rolled = sheet.Add("rolled", DrawRolled, lift: 8);
    static readonly Sprite cap = sheet.Add(
        "cap",
        c => c.Cut(Blob(-52, 8, -40, -24, 0, -44, 42, -22, 52, 8, 0, 0), Colour.Cream, 0),
        lift: 4
    );

    static readonly ParticleKind snow = ParticleKind.Dust with { Burst = 40, Speed = (4, 12), Size = (0.3f, 0.8f) };

    static readonly Route slope = Through((-250, 380), (200, 430), (520, 640));
    static readonly Route valley = Through((520, 640), (820, 860), (1140, 860), (1460, 650), (1600, 600));
    static readonly Vector2 roof = Screen.Spot(1700, 498);

    readonly List<SpriteRenderer> family = [];
    readonly SpriteRenderer igloo = new(house);

    public override Sheet Sheet => sheet;

    public override Puppet Traveller => PenguinPuppet.Side;

    public override float Slippery => 0.9f;

    // What its beak touches is fetched, also if the finger lets go just then.
    public override float Reach => 2.4f;

    public override float TrailWidth => .8f;

    public override Rgba TrailColour => Colour.Cream;

    public override (Way Way, Sprite Track)[] Ways => tracks;

    public override Sprite Ring => ring;

    public override Sprite Rays => rays;

    public override Sprite Trophy => snowball;

    public override ZoomingAudioDB Flight => ZoomingAudioDB.SFX_PenguinSlide;

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Land", new SpriteRenderer(land), Screen.Spot(0, 0));
        stage
            .Put("Sun", new SpriteRenderer(sun), Screen.Spot(1330, -20))
            .With(new Toy(() => ZoomingAudioDB.Space_SpaceBurst.Play()) { Swings = true });
        stage.Put("Igloo", igloo, Screen.Spot(1730, 700));
        foreach (var (i, x) in chickColumns.Index())
            family.Add(
                stage.Put($"Chick {i}", new SpriteRenderer(chicks[i]), Screen.Spot(x, 712)).With(new Toy(Squeak))
            );
    }

    public override IEnumerable<StandardPhonemeData> SoundsOf(Question question) => question.Wanted.Phonemes;

    public override StandardCurriculumData WordOf(Question question) => question.Wanted;

    // Downhill it becomes a snowball, which rolls up everybody on its way and bursts at the igloo.
    public override Story End(Traveller traveller, Train train)
    {
        traveller.Way = slope;
        traveller.Share = 0;
        traveller.IsRacing = true;
        yield return traveller.FlyTo(1, 1).Eased(Ease.InSine);
        traveller.IsRacing = false;
        traveller.Object.IsOn = false;

        ZoomingAudioDB.SFX_Roll.Play();
        var ball = igloo.Object.Parent!.Put("Snowball", new SpriteRenderer(rolled) { Order = 40 }).Sized(0.5f);
        train.Engine = ball;
        ball.TurnBy(-1500, RollSeconds).Eased(Ease.Linear);
        ball.ScaleTo(1.25f, RollSeconds);
        var roll = ball.MoveAlong(valley, RollSeconds).Eased(Ease.Linear);
        while (!roll.IsOver)
        {
            foreach (var chick in family.Where(each => each.Object.IsOn && IsReached(each, ball)))
            {
                Squeak();
                chick.Object.IsOn = false;
            }
            yield return Wait.Frame;
        }

        ZoomingAudioDB.SFX_Burst.Play();
        Particles.Burst(snow, ball.Object.Position.AsVector2());
        traveller.Object.Position = ball.Object.Position;
        train.Engine = traveller;
        ball.Object.Destroy();
        igloo.PunchScale(0.15f, 0.8f, vibrato: 4);
        foreach (var (chick, x) in family.Zip(chickColumns))
        {
            chick.Object.IsOn = true;
            chick.Object.Put(
                "Cap",
                new SpriteRenderer(cap) { Order = 1 },
                new Vector2(0, chick.Bounds.Max.Y - chick.Object.Position.Y - 0.35f)
            );
            chick.TurnBy(360, 0.9f);
            chick
                .JumpTo(Screen.Spot(x, 712), 3.5f, 0.9f)
                .Then(() => chick.JumpTo(Screen.Spot(x, 712), 0.6f, 0.45f).Times(4));
        }
        traveller.Object.IsOn = true;
        traveller.TurnBy(-360, 0.9f);
        // Touched in the air, it would stay there.
        using (InputController.Disabled)
            yield return traveller.JumpTo(roof, 3, 0.9f);
        traveller.TurnTo(0, 0.2f);
        traveller.Play("power");
    }

    static bool IsReached(SpriteRenderer chick, SpriteRenderer ball) =>
        Vector2.Distance(chick.Bounds.Centre, ball.Object.Position.AsVector2()) < 1.6f;

    static void Squeak() => ZoomingAudioDB.SFX_Tap.Play();

    static void DrawChick(SKCanvas c, float size, string scarf)
    {
        c.Ground(0, 0, 170 * size);
        ZoomParts.Penguin(c, 0, 0, size, Faces.Mood("happy", "open"), slide: false, scarf: scarf);
    }

    static void DrawSnowball(SKCanvas c)
    {
        c.Thread(0, -40, 130);
        c.Cut(Scallop(0, 200, 80, 18, .03f), Colour.Egg, 6);
        c.Cut(Oval(0, 200, 68), Colour.Cream, 3);
    }

    // Feet, beak and scarf stick out of it.
    static void DrawRolled(SKCanvas c)
    {
        foreach (
            var (turn, colour) in new[]
            {
                (20, Colour.Marigold),
                (58, Colour.Marigold),
                (150, Colour.Plum),
                (262, Colour.Plum),
            }
        )
            using (c.At(0, 0, rot: turn))
                c.Cut(Oval(0, -142, 24, 38), colour, 3);
        using (c.At(0, 0, rot: 205))
            c.Cut(Box(-22, -196, 44, 90, 8), Colour.Coral, 3, Stripes(Colour.Cream, 8, 24, 90, .8f));
        c.Cut(Scallop(0, 0, 134, 11, .04f), "#EDF4F2", 5, Flecks("#B9D3DA", 60, 9));
    }

    static void DrawIgloo(SKCanvas c)
    {
        c.Ground(0, 4, 420);
        c.Cut(D("M-190 0 Q-190 -210 0 -216 Q190 -210 190 0Z"), "#E9F2F0", 11, Check("#B9D3DA", 56, .5f));
        c.Cut(D("M-92 0 Q-92 -122 0 -124 Q92 -122 92 0Z"), "#C9DDE2", 6);
        c.Hole(D("M-64 0 Q-64 -92 0 -94 Q64 -92 64 0Z"), "#3F5A78", 9);
    }

    static void DrawLand(SKCanvas c)
    {
        Backdrop.Sky(c, "#F3C9C4", "#F9E7D6", 800);
        Backdrop.Hills(c, "#C9D8E4", 9, 8, null, 470, 420, 520, 430, 500, 420, 480);
        Props.Tree(c, 330, 560, .7f, "#7FB0B4", 1);
        Props.Tree(c, 1180, 570, .8f, "#7FB0B4", 1);
        Backdrop.Hills(c, "#E4EEF0", 12, 9, Flecks("#B9D3DA", 120, 5), 600, 560, 610, 640, 600, 620, 590);
    }
}
