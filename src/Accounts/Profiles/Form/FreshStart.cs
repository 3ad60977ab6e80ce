using Corvanta.ServerSystem;

namespace Corvanta.Accounts;

/// <summary>Lets a child whose age was wrong begin anew where children of its age do. It keeps all that it has collected.</summary>
static class FreshStart
{
    static readonly SoundTable words = SoundTable.Named(nameof(CreateEditProfileMiniView));

    /// <summary>
    /// Whoever has played already goes on where it is unless the grown-up wants it otherwise: it may just have had a
    /// birthday. Answers whether the server has agreed to everything.
    /// </summary>
    public static async Task<bool> Offer(ChildProfileData child, int age)
    {
        if (age == child.age || child.CurrentPlatform != Constants.PLATFORM_VADAVIZEZA)
            return true;
        var stage = await LevelBucket.ForAge(age);
        return stage == child.InitialStageAssigned
            || stage != null
                && (!await IsWanted(child, age) || await UpdateCurrentPlatform.BeginAnew(child.profID, stage));
    }

    static async Task<bool> IsWanted(ChildProfileData child, int age)
    {
        if (child.launchKidOnlyScreen == 1)
            return true;
        var card = NoticeCard.Show(
            string.Format(words["fresh start"].Text, child.name),
            string.Format(words["fresh start, text"].Text, child.name, age),
            words["fresh start, yes"].Text,
            words["fresh start, no"].Text
        );
        card.Object.AllInChildren<Button>()[^1].Focus();
        await Wait.Until(() => card.IsDestroyed);
        return card.IsConfirmed == true;
    }
}
