namespace Corvanta.Kit;

/// <summary>What stands behind <see cref="InputController"/>.</summary>
sealed class InputGate
{
    int lastPress;

    public event Action? Opened;
    public event Action? Closed;
    public event Action? ScreenTapped;
    public event Action? ObjectTapped;

    public bool IsOpen { get; private set; } = true;

    public InputController? Current { get; private set; }

    public List<RayCaster> Casters { get; private set; } = [];

    /// <summary>One of each family can be held at a time.</summary>
    public Grip Interactable { get; } = new();

    public Grip Legacy { get; } = new();

    public void Open()
    {
        IsOpen = true;
        SwitchCasters();
        Tell(Opened, nameof(InputController.InputEnabled));
    }

    public void Close()
    {
        IsOpen = false;
        Interactable.SendHome();
        Legacy.SendHome();
        SwitchCasters();
        Tell(Closed, nameof(InputController.InputDisabled));
    }

    public void HandTo(InputController controller)
    {
        (Current, Casters) = (controller, controller.Raycasters);
        SwitchCasters();
    }

    public void Forget() => (Current, Opened, Closed, ScreenTapped, ObjectTapped) = (null, null, null, null, null);

    /// <summary>A second call in the same frame finds nothing new.</summary>
    public void WatchTouches()
    {
        if (!IsOpen || !Input.IsPressed || lastPress == Input.Presses)
            return;
        lastPress = Input.Presses;
        var isOnObject = Picking.Front(Input.Position) != null;
        Tell(ScreenTapped, nameof(InputController.OnScreenTapped));
        if (isOnObject)
            TellObjectTapped();
    }

    public void TellObjectTapped() => Tell(ObjectTapped, nameof(InputController.OnObjectTapped));

    static void Tell(Action? subscribers, string name)
    {
        try
        {
            subscribers?.Invoke();
        }
        catch
        {
            Log.Error($"[Input Controller] A memory leak may have occured within the {name} action.");
            throw;
        }
    }

    void SwitchCasters()
    {
        Casters.ValidateListEntries(static caster => caster.IsAlive());
        foreach (var caster in Casters)
            caster.Enabled = IsOpen;
    }
}
