using static Corvanta.Core.ChildReports;

namespace Corvanta.Core;

/// <summary>The card for a child that has been through every level. Its one button begins the worlds anew.</summary>
public sealed class FinalLevelEnding : Component
{
    static readonly SoundTable words = SoundTable.Named(nameof(FinalLevelEnding));
    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");

    public static Template Template { get; } =
        new(nameof(FinalLevelEnding), made => made.Add(new FinalLevelEnding()), Widget.Kit, words, lines);

    protected override void OnFirstFrame()
    {
        // It comes at the end of a journey, whose scene is about to go.
        Object.Survive();
        var card = NoticeCard.Blank(Object, words["text"].Text, 480).Card;
        var again = card.PutTextButton(words["PlayAgain"].Text, new(0, -60), role: CueRole.Wanted, sign: Sign.Again);
        again.Clicked.Add(ProfileHandlingBackendMethods.PlayAgain);
        Object.Add(new SoundSource()).Play(lines[nameof(FinalLevelEnding)]);
    }
}

/// <summary>When it comes, and what its button does.</summary>
public static class LastLevel
{
    const int FirstWorld = 1;

    extension(ProfileHandlingBackendMethods)
    {
        /// <summary>Shows the popup that offers to begin anew, if the child has been through every level.</summary>
        public static void CheckWhetherLastLevelCompleted()
        {
            if (Constants.CURRENT_LEVEL > Constants.MAX_NO_OF_LEVEL && Find.Named("FinalLevelEnding(Clone)") == null)
                FinalLevelEnding.Template.Copy();
        }

        /// <summary>That popup's button.</summary>
        public static void PlayAgain()
        {
            UpdateWorldData(Constants.USER_CHILD_PROFILE_ID, FirstWorld).Forget();
            UpdateCurrentLevelDataForChildProfile(Constants.USER_CHILD_PROFILE_ID, ChildProgress.GradeAfterTheLast)
                .Forget();
            Find.Named("FinalLevelEnding(Clone)")?.Destroy();
        }
    }
}
