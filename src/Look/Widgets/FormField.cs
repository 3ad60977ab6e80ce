namespace Corvanta.Look.Widgets;

/// <summary>A text field with its label, and what there is to say about its text.</summary>
public sealed class FormField : Component
{
    /// <summary>Coral, dark enough to be read on cream.</summary>
    public const string Rust = "#A9331F";

    readonly Image slot;
    readonly Sprite plain;
    readonly Sprite faulty;
    readonly TextRenderer message;

    internal FormField(TextField input, Image slot, Sprite faulty, TextRenderer message)
    {
        (Input, this.slot, plain, this.faulty, this.message) = (input, slot, slot.Sprite!, faulty, message);
        input.Used.Add(() => Message = "");
    }

    public TextField Input { get; }

    /// <summary>What is wrong, in plain words, shown below a coral rim. Typing takes it away.</summary>
    public string Message
    {
        get => message.Text;
        set
        {
            (message.Text, message.Object.IsOn) = (value, value != "");
            slot.Sprite = value == "" ? plain : faulty;
            if (value == "")
                return;
            message.Object.LocalScale = new Vector3(1, .3f, 1);
            message.ScaleYTo(1, .25f).Eased(Ease.OutBack).Aside();
        }
    }
}
