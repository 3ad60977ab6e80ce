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
    public static ref Action<StageObject>? OnTappedBot => ref Theatre.Keep<State>().Of<Action<StageObject>?>(null);

    public static ref Action<StageObject>? OnTappedOption => ref Theatre.Keep<State>().Of<Action<StageObject>?>(null);

    public static ref Action? OnTappedBackButton => ref Theatre.Keep<State>().Of<Action?>(null);

    public bool Interactable { get; set; } = true;

    protected override bool InputAvailable => base.InputAvailable && Interactable;

    protected override void OnStartPointerDown()
    {
        if (inputType == STBInputType.OptionInput)
            OnTappedOption?.Invoke(Object);
        else
            OnTappedBackButton?.Invoke();
    }

    sealed class State : Pigeonholes;
}
