using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>
/// Who tries many colours sees a rainbow rise behind the picture; for who tries many tools, all of them rock. Counted for each
/// picture, over all visits.
/// </summary>
public sealed class Rewards(Course course, MsRidav davev, SFXHolder sounds, IReadOnlyList<ToolButton> tools) : Component
{
    const int FirstRocking = 10;
    const int FirstRainbow = 15;
    const int UntilTheNext = 30;
    const float Seconds = 4;

    static readonly Sheet sheet = new("art rewards") { Zoom = 0.7f };
    static readonly Sprite rainbow = sheet.Add("rainbow", DrawRainbow);
    static readonly Vector2 hidden = Screen.Spot(960, 2300);
    static readonly Vector2 risen = Screen.Spot(960, 1150);

    StageObject arch = null!;

    public static Asset[] Needs => [sheet];

    public bool IsPlaying { get; private set; }

    public void Count(Tool tool)
    {
        var (name, first) = tool.IsColour ? ("Rainbow", FirstRainbow) : ("Rocking", FirstRocking);
        var key = $"{name}{course.Name}{Course.Activity}";
        var count = Settings.GetInt($"{key}_count") + 1;
        Settings.SetInt($"{key}_count", count);
        // While something is shown or said, it waits for the next one.
        if (count < Settings.GetInt(key, first) || IsPlaying || !davev.IsExited)
            return;
        Settings.SetInt(key, count + UntilTheNext);
        StartRoutine(Celebrate(name));
    }

    protected override void OnCreated() =>
        arch = Object.Put("Rainbow", new SpriteRenderer(rainbow) { Order = 5 }, hidden).Object;

    Story Celebrate(string name)
    {
        IsPlaying = true;
        sounds.Play($"SFX_MsRidav_{name}");
        davev.Say($"Audio_{name}");
        if (name == "Rainbow")
        {
            yield return arch.MoveTo(risen, 1).Eased(Ease.OutBack);
            yield return Wait.Seconds(Seconds);
            yield return arch.MoveTo(hidden, 0.8f).Eased(Ease.InSine);
        }
        else
        {
            foreach (var tool in tools)
                tool.Object.ShakeTurn(14, Seconds);
            yield return Wait.Seconds(Seconds);
        }
        IsPlaying = false;
    }

    // Its middle is on the ground.
    static void DrawRainbow(SKCanvas c)
    {
        string[] colours =
        [
            Crayon.Red,
            Crayon.Orange,
            Crayon.Yellow,
            Crayon.Green,
            Colour.Egg,
            Crayon.Blue,
            Crayon.Purple,
        ];
        foreach (var (i, colour) in colours.Index())
        {
            var (outer, inner) = (1080 - 74 * i, 1080 - 74 * (i + 1) - 6);
            var arch = Minus(Oval(0, 0, outer), Oval(0, 0, inner));
            c.Cut(
                arch.Op(Box(-1100, -1100, 2200, 1104, 0), SKPathOp.Intersect)!,
                colour,
                5,
                Dots(Tone(colour, .2f), 5, 50, .5f)
            );
        }
    }
}
