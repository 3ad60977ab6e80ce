using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// The scene is a game of the curriculum. Opened by itself, it gets a trial child who is past the opening experience, and
/// the first lesson that a child meets in it, or the first that is of the wanted kind.
/// </summary>
/// <param name="lentBy">
/// For a scene that has no rows in the game table: the game whose lesson it borrows. Without a name, any game lends one
/// of the wanted kind: <c>[NeedsLesson(Template = "Grape", Others = 2)]</c>.
/// </param>
public class NeedsLessonAttribute(string? lentBy = null) : NeedsEntryAttribute
{
    /// <summary>The kind of its data, such as "Grape": words with sounds and pictures.</summary>
    public string? Template { get; init; }

    /// <summary>What it teaches, such as "Letter Sounds".</summary>
    public string? Competency { get; init; }

    /// <summary>The fewest wrong answers that come with each question.</summary>
    public int Others { get; init; }

    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        OEDataUtility.EnsureOpeningExperienceIsComplete();
        await TrialLesson.HandOver(FirstFor(sceneName).Prepare(), sceneName);
    }

    /// <summary>The lesson that the scene is opened with.</summary>
    internal TrialLesson FirstFor(string sceneName) => TrialLesson.First(LenderTo(sceneName), Suits);

    /// <summary>The lessons of this row are of the wanted kind.</summary>
    internal bool Suits(GameData row) =>
        (Template == null || row.Template == Template)
        && (Competency == null || row.Competency == Competency)
        && (Others == 0 || row.Distractor == "yes" && TrialLesson.FewestOthers(row) >= Others);

    string? LenderTo(string sceneName) =>
        lentBy ?? (DataUtility.games.GameData.Exists(row => row.Game == sceneName) ? sceneName : null);
}
