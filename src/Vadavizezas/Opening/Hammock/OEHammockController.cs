using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Hammock;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The hammock that a script lets down on a new child's trip, with a pouch for each of its six bots.</summary>
/// <param name="SceneTransition">Closes when all have been celebrated.</param>
public sealed class OEHammockController(Cover SceneTransition) : Component
{
    static readonly BotConfig flight = new();

    HammockController hammock = null!;

    public static IEnumerable<Asset> Needs => HammockManager.Needs;

    /// <summary>Hangs it up out of sight, with the bots that the child has already.</summary>
    /// <param name="isNumbered">Or its numbers come with <see cref="ShowPouchNumbers"/>.</param>
    public void Initialize(StageObject place, bool isNumbered = true)
    {
        foreach (var before in place.Children)
            before.Destroy();
        hammock = HammockController.PutIn(place, OpeningExperienceSaveData.Bots, new());
        hammock.GoHome = FadeTransitionScreen;
        hammock.SeatBots();
        if (isNumbered)
            hammock.InitPouchesInstantly();
    }

    /// <summary>One after another.</summary>
    public Story ShowPouchNumbers() => hammock.InitPouches();

    public Beat ShowHammock()
    {
        Clips.Hammock_Down.Play();
        return hammock.ShowHammock();
    }

    public Beat HideHammock()
    {
        Clips.TuckIn.Play();
        return hammock.HideHammock();
    }

    /// <summary>The bot flies into the next pouch. The record must count it already.</summary>
    public Story HandleBotCollected(Animator bot) =>
        hammock.HandleBotCollected((pouch, sparkle) => FlyIn(bot, pouch, sparkle));

    Story FlyIn(Animator bot, Pouch pouch, Action sparkle)
    {
        var (flier, seconds) = (bot.Object.Parent!, hammock.VariableSettings.BotMovingToPouchTime);
        var way = OEMAUtils.GetPath(flier.Position, pouch.BotSlot.Position, flight.curveDramaForPouch, flight);
        Clips.Bot_IntoHammock.Play();
        bot.Play("FlyLoop");
        flier.TurnTo(0, seconds).With(flier.ScaleTo(1, seconds));
        var arrival = flier.MoveAlong([.. way], seconds);
        yield return Wait.Seconds(0.8f * seconds);
        sparkle();
        yield return arrival;
        pouch.PutFigure(isPuzzleBot: false);
        flier.IsOn = false;
    }

    Story FadeTransitionScreen()
    {
        yield return SceneTransition.Close(1);
    }
}
