namespace Corvanta.Stage;

/// <summary>On or off, and the other with each click.</summary>
public sealed class Toggle(bool isOn = false) : Pressable
{
    public event Action<bool>? Changed;

    /// <summary>Setting it to the other raises <see cref="Changed"/>.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetQuietly(value);
            Guard.Raise(Changed, value, this);
        }
    }

    /// <summary>Switched on while it is.</summary>
    public StageObject? Tick
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Without <see cref="Changed"/>.</summary>
    public void SetQuietly(bool on)
    {
        isOn = on;
        Show();
    }

    private protected override void Act() => IsOn = !IsOn;

    private protected override void Show()
    {
        Tick?.IsOn = isOn;
        base.Show();
    }
}
