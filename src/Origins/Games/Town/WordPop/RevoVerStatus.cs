using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;

namespace Corvanta.Games.Town.WordPop;

/// <summary>How far a child has come, alone and with a friend: each is a game of its own.</summary>
static class RevoVerStatus
{
    const string revoVerTutorialStatus = nameof(revoVerTutorialStatus);
    const string revoVerSceneStatus = nameof(revoVerSceneStatus);

    /// <summary>The child knows how to hold two buttons.</summary>
    public static bool IsPractised
    {
        get => Settings.GetInt(revoVerTutorialStatus + Players) == 1;
        set => Settings.SetInt(revoVerTutorialStatus + Players, value ? 1 : 0);
    }

    /// <summary>Of the game that was begun and not finished.</summary>
    public static int StagesDone
    {
        get => Math.Clamp(Settings.GetInt(revoVerSceneStatus + Players), 0, Heavens.Stages - 1);
        set => Settings.SetInt(revoVerSceneStatus + Players, value % Heavens.Stages);
    }

    static string Players => $"{Constants.USER_CHILD_PROFILE_ID}_{NO_OF_PLAYER}";
}
