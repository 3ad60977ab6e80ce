using Corvanta.Look.Widgets;
using Corvanta.MapRoom;

namespace Corvanta.HQ;

/// <summary>The one way back from the headquarters' rooms. While a country lies open on the globe, it only closes that.</summary>
public sealed class HQBackButton(Button button) : Component
{
    static readonly Sprite back = Sign.Back;
    static readonly Sprite home = Sign.Home;

    readonly Cue call = Cue.Hint();

    public event Action? OnHandleClick;

    public bool IsEnabled
    {
        get => button.Enabled;
        set => button.Enabled = value;
    }

    /// <summary>In the upper left corner of a canvas.</summary>
    public static HQBackButton PutOn(Canvas canvas)
    {
        var button = canvas.PutRoundButton(home, Canvas.Spot(104, 108), radius: 62);
        var made = button.Object.Add(new HQBackButton(button));
        button.Clicked.Add(made.OnButtonClick);
        return made;
    }

    public void SetBackButtonSprite() => SetSprite(back);

    public void SetHQButtonSprite()
    {
        SetSprite(home);
        StopCalling();
    }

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

    void SetSprite(Sprite sign)
    {
        var picture = Object.AllInChildren<Image>().Find(image => image.Sprite == back || image.Sprite == home);
        picture?.Sprite = sign;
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
