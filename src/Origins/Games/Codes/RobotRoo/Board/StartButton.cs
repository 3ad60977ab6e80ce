namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>Has the code performed. It sleeps until every place is filled; who wakes it too soon is shown the empty ones.</summary>
sealed class StartButton : InteractableObject
{
    readonly SpriteRenderer picture = new(BoardParts.Asleep) { Order = CodeRow.InPlace };

    /// <summary>So often it was pressed while it was ready.</summary>
    public int Presses { get; private set; }

    /// <summary>Told whether it is awake now.</summary>
    public Action<bool>? Turned { get; set; }

    public Action? PressedTooSoon { get; set; }

    public bool IsAwake
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            picture.Sprite = value ? BoardParts.Awake : BoardParts.Asleep;
            Role = value ? CueRole.Wanted : CueRole.Toy;
            if (value)
                this.PunchScale(0.25f, 0.7f, vibrato: 5);
            Turned?.Invoke(value);
        }
    }

    /// <summary>With the first board. It stays for the others.</summary>
    public void PopUp()
    {
        if (Object.IsOn)
            return;
        Object.IsOn = true;
        Object.LocalScale = new Vector3(0.01f);
        this.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(picture);
    }

    protected override void OnStartPointerDown()
    {
        this.PunchScale(IsAwake ? -0.12f : 0.06f, 0.4f, vibrato: 4);
        if (IsAwake)
            Presses++;
        else
            PressedTooSoon?.Invoke();
    }
}
