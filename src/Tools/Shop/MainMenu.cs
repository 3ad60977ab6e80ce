using Corvanta.Look.Widgets;
using Corvanta.OriginDataSystem;
using Corvanta.Tools;

namespace Corvanta.ShoppingGame;

/// <summary>The testers' way into the shop of either country, at any level.</summary>
[Scene("MainMenu"), NeedsClassicChild]
public sealed class MainMenu : Storyboard
{
    // After the last one, the tables begin anew.
    const int Levels = 30;

    static readonly Sheet sheet = new("shop-desk");
    static readonly Sprite paper = sheet.Add("paper", DrawPaper, area: Sheet.WholeScreen);

    Slider level = null!;

    protected override IEnumerable<Asset> Needs => [sheet, Widget.Kit];

    protected override void Cast()
    {
        Put("Paper", new SpriteRenderer(paper), Screen.Spot(0, 0));
        var canvas = Put("Desk", new Canvas());
        level = canvas.PutSlider(
            "Level",
            Canvas.Spot(960, 300),
            width: 1200,
            least: 1,
            most: Levels,
            step: 1,
            words: now => $"{now}"
        );
        canvas.PutTextButton("In pounds", Canvas.Spot(960, 620), width: 900).Clicked.Add(LoadUK);
        canvas.PutTextButton("In dollars", Canvas.Spot(960, 790), width: 900).Clicked.Add(LoadUS);
        Object.Add(Cue.End());
    }

    void LoadUK() => ClassicLevel.Open("GameShopping_UK", (int)level.Value);

    void LoadUS() => ClassicLevel.Open("GameShopping_USA", (int)level.Value);

    static void DrawPaper(SkiaSharp.SKCanvas c) =>
        Craft.Cut(
            c,
            Craft.Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            Colour.Rose,
            0,
            Craft.Stripes(Colour.Cream, 30, 130, 0, .4f)
        );
}
