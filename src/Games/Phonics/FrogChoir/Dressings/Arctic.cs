using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Seals on blocks of ice under the northern lights; a narwhal brings the picture.</summary>
sealed partial class Arctic : Dressing
{
    const string Hollow = "#23595F";

    static readonly Sheet sheet = Puppet.NewSheet("choir-arctic");
    static readonly Puppet seal = SingerPuppets.Seal(sheet);
    static readonly Sprite ball = sheet.Add("ball", DrawBall, lift: 7);

    public static readonly Dressing Look = new Arctic
    {
        Sheet = sheet,
        Scenery = sheet.Add("scenery", DrawScenery, area: AboveWater),
        Movers =
        [
            new(sheet.Add("light", DrawLight, area: new(-120, 60, 2040, 380)), Places.Corner, 7)
            {
                Drift = new(-0.5f, 0.06f),
            },
        ],
        Water = sheet.Add("water", DrawWater, area: WaterArea),
        Shore = sheet.Add("shore", c => Wave(c, 1156, "#1E5664", 300, 160), area: ShoreArea),
        Hangings =
        [
            (sheet.AddNote(Colour.Plum, 0, 230), Screen.Spot(430, -20)),
            (sheet.AddNote(Colour.Coral, 1, 170), Screen.Spot(1010, -20)),
            (sheet.AddNote(Colour.Teal, 0, 250), Screen.Spot(1520, -20)),
        ],
        Singer = seal,
        SingerAt = Places.Step(0, -158),
        Seat = sheet.Add("foam", c => ChoirProps.Foam(c, 30, 270)),
        SeatFront = sheet.Add("ice", DrawIce, lift: 9),
        LetterAt = Places.Step(2, -67),
        Width = 2.05f,
        Height = 3.8f,
        Silhouette = sheet.AddSilhouette(Hollow, glows: false, DrawBlock),
        Highlight = sheet.AddSilhouette(Hollow, glows: true, DrawBlock),
        Presenter = PresenterPuppets.Narwhal(sheet),
        PresenterSize = 0.82f,
        PresenterAt = Screen.Spot(1440, 1264),
        PictureAt = Places.Step(3, 290),
        PictureSize = 1.85f,
        Podium = sheet.Add("floe", c => Floe(c, 0, 0, 1)),
        ConductorWears = "marigold sailor",
    };

    static void Floe(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            Blob(-180, 50, -160, -14, -60, -34, 80, -30, 166, -10, 182, 50),
            Colour.Cream,
            8,
            Flecks(Colour.Egg, 20, 6)
        );
    }

    static void DrawBall(SKCanvas c)
    {
        const int radius = 66;
        c.Cut(Oval(0, 0, radius), Colour.Cream, 0);
        foreach (var (turn, colour) in new[] { (0, Colour.Coral), (120, Colour.Teal), (240, Colour.Marigold) })
            using (c.At(0, 0, rot: turn))
                c.Cut(D("M0 0 Q-34 -26 -26 -60 Q4 -72 34 -56 Q26 -24 0 0Z"), colour, 1);
        c.Cut(Oval(0, 0, 13), Colour.Cream, 2);
    }

    static void DrawIce(SKCanvas c)
    {
        Singers.IceBlock(c, 0, 0, 1, "");
        GameParts.LetterDisc(c, "", 2, -67, 68);
    }

    static void DrawBlock(SKCanvas c)
    {
        seal.Draw(c, 0, -158, 1, new Pose());
        DrawIce(c);
    }

    static void DrawScenery(SKCanvas c)
    {
        const string Ice = "#B4D3DC";
        Backdrop.Sky(c, "#B9A9CF", "#F6D3C0", 480);
        Light(
            c,
            "#A9D8C6",
            "-60 190, 300 80, 700 150, 1100 40, 1500 90, 2000 -20, 2000 60, 1500 180, 1100 130, 700 240, 300 180, -60 280"
        );
        Props.Sun(c, 236, 440, 84, 2000);
        Backdrop.Hills(c, "#C3BBDA", 8, 9, null, 460, 420, 390, 420, 440, 400, 430, 420, 470);
        ChoirParts.Iceberg(c, 60, 492, .62f, Ice, 1);
        ChoirParts.Iceberg(c, 1790, 492, .8f, Ice);
        ChoirParts.Iceberg(c, 1610, 490, .4f, Ice, 1);
        Wave(c, 470, "#9CC7C8", 230, 30);
        Wave(c, 600, "#6BAAB0", 250, 120);
        c.LampGlow(Screen.Width, Screen.Height, .22f, .34f, .8f);
    }

    static void DrawLight(SKCanvas c) =>
        Light(
            c,
            "#D9E8C4",
            "-120 290, 340 190, 720 252, 1120 146, 1520 200, 2060 90, 2060 140, 1520 264, 1120 210, 720 314, 340 254, -120 350"
        );

    static void Light(SKCanvas c, string colour, string shape) =>
        c.Cut(Blob(shape), colour, 8, Stripes(Colour.Cream, 5, 46, 8, .25f), 1.5f);

    static void DrawWater(SKCanvas c)
    {
        Wave(c, 752, "#3F8D96", 270, 60);
        Floe(c, 1610, 876, .34f);
        Floe(c, 420, 890, .42f);
        Wave(c, 930, "#2C7680", 290, 150);
    }

    static void Wave(SKCanvas c, float y, string colour, float length, float phase) =>
        Backdrop.WaveEdge(c, y, colour, length, 12, phase, 10, Prints.Ripples(Colour.Egg, 70, .4f));
}
