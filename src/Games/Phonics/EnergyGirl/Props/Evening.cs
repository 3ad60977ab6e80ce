using Corvanta.Look.Games.GameEndings;
using Corvanta.Look.Games.KiteHeroine;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The evening sky over the roofs.</summary>
static class Evening
{
    const string CloudPaper = "#F7D9C4";

    public static readonly Sheet Sheet = new("energy-evening");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 440, 1, 0, CloudPaper), lift: 9);
    public static readonly Sprite Cat = Sheet.Add("cat", c => PartyParts.Cat(c, 0, 0, .9f, Colour.Ink, -1));
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#C9503F", "#F6B871", 900);
        foreach (var (y, paper, swell) in new[] { (210, "#D5604A", 40), (370, "#E27B55", -36), (520, "#EC9562", 30) })
        {
            var band = Blob(
                $"-100 {y + swell}, 300 {y - swell}, 760 {y + swell * 7 / 10}, 1240 {y - swell * 8 / 10}, "
                    + $"1700 {y + swell * 6 / 10}, 2020 {y - swell}, 2020 1300, -100 1300"
            );
            c.Cut(band, paper, 7, null, 1.5f, .4f);
        }
        c.Cut(Oval(960, 582, 322), "#FBD58A", 9);
        c.Cut(Oval(960, 582, 262), "#FFE9B6", 3, null, 1, .4f);
        KiteParts.Roofs(c, 1040, "#A65A62", "#8C4A62", 4, .8f, lit: false);
        KiteParts.Roofs(c, 1130, "#6B4068", "#54335C", 11, 1.05f);
        foreach (var (x, seed) in new[] { (-10, 1), (1930, 3) })
            c.Cut(Leafy(x, 1215, 186, 112, 9, seed), "#2A2A4C", 14, Leaves(Colour.Plum, 44, .5f));
        c.LampGlow(Screen.Width, Screen.Height, .46f, .4f, .8f);
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-380, -142, 760, 284, 40), Colour.Teal, 4, Dots(Colour.Egg, 4, 22, .6f));
        c.Cut(Box(-356, -120, 712, 240, 26), Colour.Cream, 4, null, 1, .4f);
        c.Cut(Star(-364, -122, 38), Colour.Marigold, 5);
        c.Cut(Star(366, 120, 28, rot: -70), Colour.Coral, 5);
    }
}
