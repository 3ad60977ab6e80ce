using System.Text.Json.Nodes;
using Corvanta.ServerSystem;

namespace Corvanta.Accounts;

/// <summary>Lets a child whose age was wrong begin anew where children of its age do. It keeps all that it has collected.</summary>
static class FreshStart
{
    static readonly SoundTable words = SoundTable.Named(nameof(CreateEditProfileMiniView));

    /// <summary>
    /// Whoever has played already goes on where it is unless the grown-up wants it otherwise. Answers whether the server has
    /// agreed to everything.
    /// </summary>
    public static async Task<bool> Offer(ChildProfileData child, int age)
    {
        if (age == child.age || child.CurrentPlatform != Constants.PLATFORM_VADAVIZEZA)
            return true;
        var stage = await LevelBucket.ForAge(age);
        return stage == child.InitialStageAssigned
            || stage != null
                && (!await IsWanted(child, age, stage) || await UpdateCurrentPlatform.BeginAnew(child.profID, stage));
    }

    static async Task<bool> IsWanted(ChildProfileData child, int age, string stage)
    {
        if (child.launchKidOnlyScreen == 1)
            return true;
        // Nobody is set back by a birthday, but only who began too far ahead.
        if (!IsBefore(stage, child.InitialStageAssigned) && !IsBefore(await StageOf(child), stage))
            return false;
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

    static async Task<string> StageOf(ChildProfileData child)
    {
        var address = $"{ServerAPI.SERVER}vadavizezas/progress{SessionWeb.Query}&ChildId={child.profID}";
        var answer = await SessionWeb.Send(new(HttpMethod.Get, address));
        var state = answer.Succeeded ? JsonNode.Parse(answer.Text)?["CurriculumProgression"]?["CurriculumState"] : null;
        // Or it has not played since it was last placed.
        return $"{state?["Bucket"]}" == child.InitialStageAssigned
            ? $"{state?["CurrentStage"]}"
            : child.InitialStageAssigned;
    }

    static bool IsBefore(string stage, string other) =>
        string.Compare(stage, other, StringComparison.OrdinalIgnoreCase) < 0;
}
