namespace Corvanta.Look.Cast;

/// <summary>Everyone, cycling through all motions; the sign names the motion.</summary>
public sealed class CastParade()
    : Scene(
        sheet,
        Scene.Use(Pellix.Front),
        Scene.Use(Robin.Front),
        Scene.Use(Bots.Front),
        Scene.Use(Rurizu.Front),
        Scene.Use(Animals.Seal),
        Scene.Use(PointingHand.Stick),
        Scene.Use(KiteGirl.Front)
    )
{
    public static readonly Puppet[] All =
    [
        Pellix.Front,
        Pellix.Side,
        Robin.Front,
        Bots.Front,
        Bots.Side,
        Rurizu.Front,
        Animals.Seal,
        Animals.Frog,
        Animals.Cat,
        Animals.Dog,
        PointingHand.Stick,
        KiteGirl.Front,
    ];
    static readonly string[] motions =
    [
        "wave",
        "cheer",
        "talk",
        "point",
        "surprise",
        "hop",
        "walk",
        "peek",
        "snap",
        "sleep",
        "wake",
        "pop",
    ];
    static readonly Sheet sheet = Make();

    static Sheet Make()
    {
        var s = new Sheet("cast");
        s.Add(
            "room",
            c =>
            {
                Cut(c, Box(-20, -20, 1960, 1240, 0), "#EBC596", 0, Stripes("#F5D9AE", 40, 92, 0, .5f), 0, .4f);
                Cut(c, Box(-20, 500, 1960, 30, 6), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
                Cut(c, Box(-20, 528, 1960, 330, 0), "#A9CDBD", 0, Leaves("#8FB8A8", 80, .35f), 0, .4f);
                Cut(c, Box(-20, 846, 1960, 30, 6), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
                Cut(c, Box(-20, 874, 1960, 340, 0), "#C9BBD8", 0, Dots(Colour.Lilac, 5, 50, .4f), 0, .4f);
                Torn(
                    c,
                    Blob(-80, 1120, 500, 1108, 1000, 1122, 1500, 1110, 2000, 1120, 2000, 1300, -80, 1300),
                    Colour.Moss,
                    9
                );
            },
            area: new(0, 0, 1920, 1200)
        );
        foreach (var m in motions)
            s.Add(m, c => Label(c, m, 0, 0, 40), lift: 5);
        return s;
    }

    readonly List<Actor> cast = [];
    readonly List<Prop> signs = [];
    Prop room = null!;
    float time;
    int now = -1;

    Actor Put(float x, float y, float s, string wear, params Puppet[] sides)
    {
        var a = Add(new Actor(x, y, s, sides));
        if (wear != "")
            a.Wear(wear);
        cast.Add(a);
        return a;
    }

    public override void Build()
    {
        room = new(sheet, "room", 0, 0);
        foreach (var m in motions)
            signs.Add(new(sheet, m, 960, 96));
        Put(190, 506, .95f, "", Pellix.Front, Pellix.Side);
        Put(1520, 506, .88f, "", Robin.Front);
        Put(560, 506, .95f, "", Pellix.Side);
        Put(1190, 506, 1, "", Rurizu.Front);
        string[] colours = Bots.Colours.Split(' ');
        string[] hats = Bots.Costumes.Split(' ');
        for (int i = 0; i < 9; i++)
            Put(
                120 + i * 210,
                852,
                .92f,
                colours[i % 6] + " " + hats[i],
                i % 3 == 2 ? [Bots.Side] : [Bots.Front, Bots.Side]
            );
        Put(170, 1160, .95f, "", Animals.Seal);
        Put(450, 1160, .95f, "", Animals.Frog);
        Put(720, 1160, .95f, "", Animals.Cat);
        Put(980, 1160, .95f, "", Animals.Dog);
        Put(1250, 1010, .8f, "", PointingHand.Stick).Shadow = false;
        Put(1640, 1050, .9f, "", KiteGirl.Front).Shadow = false;
    }

    public override void Update(float dt)
    {
        time += dt;
        int m = (int)(time / 2.6f) % motions.Length;
        if (m != now)
        {
            now = m;
            foreach (var a in cast)
            {
                a.Loud = 0;
                if (motions[m] != "talk")
                    a.Play(motions[m]);
                else
                    a.Play("idle");
                if (m > 0 && motions[m - 1] is "walk")
                    a.Play("idle").Play(motions[m]);
            }
        }
        foreach (var a in cast)
            a.Loud = motions[m] == "talk" ? Scene.Voice(time + a.Pos.X) : 0;
        base.Update(dt);
    }

    public override void Draw(Batch b)
    {
        b.Scenery(sheet, sheet["room"], default);
        base.Draw(b);
        signs[now].Draw(b);
    }
}
