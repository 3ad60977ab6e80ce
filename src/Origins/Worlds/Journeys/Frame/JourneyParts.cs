using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>What several journeys have on stage.</summary>
static class JourneyParts
{
    public static readonly Sheet Sheet = new("journey");

    public static readonly Sprite LeftWing = Sheet.Add("left wing", c => MapPictures.BoxWing(c, -1), lift: 6);
    public static readonly Sprite RightWing = Sheet.Add("right wing", c => MapPictures.BoxWing(c, 1), lift: 6);
    public static readonly Sprite Box = Sheet.Add("box", MapPictures.BoxFront, lift: 8);

    /// <summary>From its pivot up and out of sight: nothing floats.</summary>
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1200, 0));

    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate, lift: 8);

    static void DrawPlate(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 104, 16, .05f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 84), "#FFF0B8", 2);
    }
}
