using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// The scene is a game of the curriculum. Opened by itself, it gets a trial child who is past the opening experience, and
/// through <see cref="DataEvents"/> the first lesson that a child meets in it.
/// </summary>
/// <param name="lentBy">For a scene that has no rows in the game table: the game whose lesson it borrows.</param>
public class NeedsLessonAttribute(string? lentBy = null) : NeedsEntryAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        OriginsTransitions.EnsureOpeningExperienceIsComplete();
        await TrialLesson.HandOver(TrialLesson.First(lentBy ?? sceneName).Prepare(), sceneName);
    }
}
