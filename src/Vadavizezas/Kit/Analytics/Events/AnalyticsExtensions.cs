namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>A game may call these as often as it likes: each is sent once for a game and a child.</summary>
public static class AnalyticsExtensions
{
    public static void ApplyTutorialShown(this GameData game)
    {
        if (AnalyticsUtils.IsFirstTime(game.Game, AnalyticsEventCodes.TutorialShown))
            AnalyticsManager.Instance.AnalyticsGameEvent_TutorialShown(Describe(game));
    }

    public static void ApplyMechanicUnderstood(this GameData game)
    {
        if (AnalyticsUtils.IsFirstTime(game.Game, AnalyticsEventCodes.MechanicUnderstood))
            AnalyticsManager.Instance.AnalyticsGameEvent_MechanicUnderstood(Describe(game));
    }

    static SessionData Describe(GameData game)
    {
        var described = SessionRecord.Of(game, data: null);
        described.Vocabulary = game.Vocabulary;
        return described;
    }
}
