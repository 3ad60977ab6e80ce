using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>A window for one digit of the code.</summary>
sealed class DisplaySlot(Item digit) : InteractableObject
{
    const float SecondsOfModel = 5;

    readonly SpriteRenderer window = new(Display.Window) { Order = MoonBase.Board + 2 };
    readonly TextRenderer text = new("", 1.5f) { Order = MoonBase.Board + 3, Colour = Colour.Cream };

    public event Action? Touched;

    public Item Digit => digit;

    /// <summary>What the child has written here.</summary>
    public string AcceptedGesture { get; private set; } = "";

    public bool IsRight => AcceptedGesture == digit.Text;

    /// <summary>The next digit belongs here.</summary>
    public bool IsNext
    {
        set => window.Sprite = value ? Display.NextWindow : Display.Window;
    }

    public void Accept(string gesture)
    {
        AcceptedGesture = gesture;
        Write(gesture, Colour.Cream);
        Sounds.SFX_ElectricAppear.Play();
    }

    /// <summary>Pale, to be written after: first for a moment, and then until that is done.</summary>
    public void ShowModel(bool stays)
    {
        Write(digit.Text, "#7D6C92");
        if (!stays)
            CallAfter(nameof(HideModel), SecondsOfModel);
    }

    public void Clear()
    {
        AcceptedGesture = "";
        text.ScaleTo(0, 0.3f).Eased(Ease.InBack);
    }

    /// <summary>It lights up while it is read out; what does not match turns red.</summary>
    public void Shine(bool isOn) =>
        text.TintTo(
            !isOn ? Colour.Cream
                : IsRight ? Colour.Marigold
                : Colour.Rose,
            0.2f
        );

    public void Shake() => Object.ShakeTurn(14, 0.9f);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(window);
        Object.Put("Text", text);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        this.PunchScale(0.12f, 0.24f, vibrato: 1);
        Touched?.Invoke();
    }

    [Operation]
    void HideModel()
    {
        if (AcceptedGesture == "")
            text.ScaleTo(0, 0.5f).Eased(Ease.InBack);
    }

    void Write(string what, Rgba colour)
    {
        (text.Text, text.Colour) = (what, colour);
        text.Object.LocalScale = new Vector3(0.01f);
        text.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
    }
}
