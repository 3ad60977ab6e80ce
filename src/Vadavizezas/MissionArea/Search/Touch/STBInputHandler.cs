namespace Corvanta.MissionArea.SpotTheBot;

public enum STBInputType
{
    BotInput,
    PuzzleBotInput,
    OptionInput,
    ScreenInput,
}

/// <summary>What a child taps during an offer: the picture of a game, or else the way back.</summary>
public sealed class STBInputHandler : InteractableObject
{
    readonly STBInputType inputType;

    public STBInputHandler(STBInputType inputType)
    {
        (this.inputType, Draggable, AutoReturn) = (inputType, false, false);
        Role = inputType == STBInputType.OptionInput ? CueRole.Wanted : CueRole.Exit;
    }

    /// <summary>Bots take their taps themselves, and tell through <c>BotEventHandler</c>.</summary>
    public static event Action<StageObject>? OnTappedBot
    {
        add => Events.Of<Action<StageObject>?>(null) += value;
        remove => Events.Of<Action<StageObject>?>(null) -= value;
    }

    public static event Action<StageObject>? OnTappedOption
    {
        add => Events.Of<Action<StageObject>?>(null) += value;
        remove => Events.Of<Action<StageObject>?>(null) -= value;
    }

    public static event Action? OnTappedBackButton
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public bool Interactable { get; set; } = true;

    protected override bool InputAvailable => base.InputAvailable && Interactable;

    protected override void OnStartPointerDown()
    {
        if (inputType == STBInputType.OptionInput)
            Events.Tell<StageObject>(nameof(OnTappedOption), Object);
        else
            Events.Raise(nameof(OnTappedBackButton));
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
