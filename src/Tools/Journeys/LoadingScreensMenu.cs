using Corvanta.Look.Widgets;

namespace Corvanta.LoadingScreens;

/// <summary>The testers' way into each journey to a world.</summary>
[Scene("LoadingScreensMenu"), NeedsHandOver]
public sealed class LoadingScreensMenu : Storyboard
{
    const float defaultTimer = 10;
    const float sliderMultiplier = 10;
    const int Columns = 2;

    static readonly string[] journeys =
    [
        "AvoidClouds",
        "AusReefTravel",
        "JuiceMaker",
        "BackgroundChange",
        "BackgroundChangeReskin",
        "TracingLines",
        "CollectingStars",
        "CatchingFireworks",
        "BlowingUpRocketsReskin",
        "StampedeAway",
    ];

    static readonly Sheet sheet = new("journeys-desk");
    static readonly Sprite paper = sheet.Add("paper", DrawPaper, area: Sheet.WholeScreen);

    Slider slider = null!;
    TextRenderer textTimer = null!;

    protected override IEnumerable<Asset> Needs => [sheet, Widget.Kit];

    int finalTimer => (int)(defaultTimer + slider.Value * sliderMultiplier);

    protected override void Cast()
    {
        Put("Paper", new SpriteRenderer(paper), Screen.Spot(0, 0));
        var canvas = Put("Desk", new Canvas());
        slider = canvas.PutSlider("Time", Canvas.Spot(760, 170));
        textTimer = canvas.PutLabel("", Canvas.Spot(1380, 170), size: 56);
        foreach (var (i, journey) in journeys.Index())
        {
            var place = Canvas.Spot(560 + 800 * (i % Columns), 370 + 160 * (i / Columns));
            canvas.PutTextButton(journey, place, Colour.Teal, width: 720).Clicked.Add(() => Play(journey));
        }
        Object.Add(Cue.End());
    }

    protected override void Update() => textTimer.Text = $"{finalTimer} secs";

    static void DrawPaper(SkiaSharp.SKCanvas c) =>
        Craft.Cut(
            c,
            Craft.Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            Colour.Sand,
            0,
            Craft.Dots(Colour.Kraft, 4, 60, .3f)
        );

    void Play(string sceneName)
    {
        Settings.SetInt("Timer", finalTimer);
        Scenes.Load(sceneName);
    }
}
