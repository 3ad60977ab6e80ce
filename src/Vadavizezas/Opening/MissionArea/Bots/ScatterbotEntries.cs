using Corvanta.Look;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>How each bot but the first gives itself away.</summary>
public sealed class ScatterbotEntries(
    MissionAreaManager manager,
    MeadowWalk walk,
    Companions company,
    OEMissionAreaBotTransitionController transition
) : Component
{
    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_2);

    HidingBot Bot => transition.Figure;

    /// <summary>Puts a bot, counted from 0, into its hiding place, wherever that is now.</summary>
    public void Hide(int bot)
    {
        transition.SetupTransition(bot);
        Bot.Object.IsOn = true;
        Bot.HideIn(FirstMeadow.HideoutOf(bot, manager));
    }

    /// <summary>On the way to its place, and there.</summary>
    public Story Enter(int bot)
    {
        Hide(bot);
        yield return Wait.For(walk.GoTo(FirstMeadow.XOf(bot)));
        yield return Wait.For(
            bot switch
            {
                1 => Scatterbot2Entry(),
                2 => Scatterbot3Entry(),
                3 => Scatterbot4Entry(),
                4 => Scatterbot5Entry(),
                _ => Scatterbot6Entry(),
            }
        );
    }

    Story Scatterbot2Entry()
    {
        Bot.Shake(twice: true);
        yield return company.Say(lines["Scatterbot2Entry.1"]);
    }

    Story Scatterbot3Entry()
    {
        Bot.Shake();
        yield return company.Say(lines["Scatterbot3Entry.1"]);
    }

    Story Scatterbot4Entry()
    {
        Bot.Shake();
        yield return company.Say(lines["Scatterbot4Entry.1"]);
    }

    Story Scatterbot5Entry()
    {
        Bot.Shake();
        yield return company.Say(lines["Scatterbot5Entry.1"]);
    }

    Story Scatterbot6Entry()
    {
        yield return company.Say(lines["Scatterbot6Entry.1"]);
        Bot.Shake();
        yield return company.Say(lines["Scatterbot6Entry.2"]);
    }
}
