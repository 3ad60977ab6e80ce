namespace Corvanta.Dovodizudud.OpeningExperience;

public enum BotHideType
{
    Hidden,
    PlainSight,
    OpenAir,
}

/// <summary>A bot that a child may tap while it looks around.</summary>
public sealed class FreeExplorationBot
{
    /// <summary>So many were collected before it.</summary>
    public int index;

    /// <summary>It carries an <see cref="OEInteractableObject"/>.</summary>
    public required StageObject gameObject;

    public BotHideType hideType;
    public StageObject? landingPosition;
    public StageObject? hidingSpot;
    public bool hasPeeked;
    public float peepAmount = 2;
}

/// <summary>Leaves the child to itself until it is stopped, and tells of every tap on one of the bots.</summary>
public sealed class OEFreeExplorationController : Component
{
    bool _isRunning;

    public Story Run(List<FreeExplorationBot> bots, Action<FreeExplorationBot> botTappedCallback)
    {
        InputController.EnableInput();
        bots.ForEach(bot => TouchOf(bot).OnTapped += Tell);
        _isRunning = true;
        yield return Wait.While(() => _isRunning);
        bots.FindAll(bot => bot.gameObject.IsAlive()).ForEach(bot => TouchOf(bot).OnTapped -= Tell);

        void Tell(StageObject tapped) => botTappedCallback(bots.Find(bot => bot.gameObject == tapped)!);
    }

    public void Stop()
    {
        InputController.DisableInput();
        _isRunning = false;
    }

    static OEInteractableObject TouchOf(FreeExplorationBot bot) => bot.gameObject.Need<OEInteractableObject>();
}
