using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.MissionArea;

/// <summary>The buttons along the top of the screen, which make way while a bot has the stage.</summary>
public sealed class ButtonPanel
{
    const string Buttons = "Buttons";
    const float OutOfSight = 260;

    static readonly StateChart chart = StateChart.Of(
        new KeyedClip("Shown"),
        new KeyedClip(nameof(MoveUp)).Part(Buttons).Y((0.3f, OutOfSight, Ease.InBack)),
        new KeyedClip(nameof(MoveDown)).Part(Buttons).Y((0.35f, 0, Ease.OutBack)),
        new KeyedClip(nameof(DoubleScale)).Part(Buttons).Scale((0.15f, 1.04f), (0.3f, 1), (0.45f, 1.04f), (0.6f, 1))
    );

    public ButtonPanel(Canvas canvas)
    {
        var parent = canvas.Object.Put("ButtonParent", new Panel(Screen.Width, Screen.Height));
        Content = parent.Object.Put(Buttons, new Panel(Screen.Width, Screen.Height));
        Animator = parent.Object.Add(new Animator(chart));
        Back = Content.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), Colour.Marigold, radius: 62);
        Back.TakesEscape = true;
        Back.Pressed.Clear();
    }

    /// <summary>As large as the screen: further buttons go here.</summary>
    public Panel Content { get; }

    public Animator Animator { get; }
    public Button Back { get; }
    public Image BackSign => Back.Object.Child("Face/Sign")!.Need<Image>();

    public Beat MoveUp() => Animator.Play(nameof(MoveUp));

    public Beat MoveDown() => Animator.Play(nameof(MoveDown));

    public Beat DoubleScale() => Animator.Play(nameof(DoubleScale));
}
