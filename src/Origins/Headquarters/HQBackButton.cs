using Corvanta.Look.Widgets;
using Corvanta.MapRoom;

namespace Corvanta.HQ;

/// <summary>
/// The one way back from the headquarters' rooms. While a country lies open on the globe, it only closes that. The way out
/// is in the other corner: who taps the same place again and again gets no further than home.
/// </summary>
public sealed class HQBackButton(Button button) : Component
{
    static readonly Sprite back = Sign.Back;
    static readonly Sprite home = Sign.Home;
    static readonly Sprite family = Sign.Family;
    static readonly Vector2 left = Canvas.Spot(104, 108);
    static readonly Vector2 right = Canvas.Spot(1816, 108);

    readonly Cue call = Cue.Hint();

    public event Action? OnHandleClick;

    public bool IsEnabled
    {
        get => button.Enabled;
        set => button.Enabled = value;
    }

    /// <summary>In an upper corner of a canvas.</summary>
    public static HQBackButton PutOn(Canvas canvas)
    {
        var button = canvas.PutRoundButton(home, left, radius: 62);
        button.TakesEscape = true;
        var made = button.Object.Add(new HQBackButton(button));
        button.Clicked.Add(made.OnButtonClick);
        return made;
    }

    public void SetBackButtonSprite() => SetSprite(back, left);

    public void SetHQButtonSprite()
    {
        SetSprite(home, left);
        StopCalling();
    }

    /// <summary>To whoever else wants to play.</summary>
    public void SetWayOutSprite() => SetSprite(family, right);

    /// <summary>Nods to a child that has seen all there is to see.</summary>
    public void Call()
    {
        button.Nod();
        call.Enabled = true;
    }

    protected override void OnCreated() => Object.Add(call).Enabled = false;

    void StopCalling()
    {
        button.Object.Need<Cue>().Role = CueRole.Exit;
        call.Enabled = false;
    }

    void SetSprite(Sprite sign, Vector2 corner)
    {
        Object.LocalPosition = new Vector3(corner, 0);
        Object
            .AllInChildren<Image>()
            .Find(image => image.Sprite == back || image.Sprite == home || image.Sprite == family)
            ?.Sprite = sign;
    }

    void OnButtonClick()
    {
        StopCalling();
        if (MaskController.IsZoomedIn)
            Find.All<MaskController>().ForEach(mask => mask.ZoomOut());
        else
            Guard.Raise(OnHandleClick, this);
    }
}
