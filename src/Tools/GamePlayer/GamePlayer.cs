/*
 * Lays out a lesson on a page beside four drop-downs and three buttons. A choice is written to the
 * kept LessonChoice, or to the user data for the accent, and then Open hands the lesson over and
 * loads this scene again, so that Cast rebuilds the lists to fit. "Play" takes the same path into
 * the game itself, while "Play first row" goes through GamePlayerDataListener and ignores the
 * chosen lesson.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>
/// Any lesson of any game, laid out on a page. The scene gets its data as a game does, so each choice opens it anew.
/// </summary>
[Scene(SceneName)]
[NeedsLesson(LessonChoice.FirstGame)]
public sealed class GamePlayer : Storyboard
{
    public const string SceneName = "GamePlayer";

    const float Left = 318;
    const float Width = 452;

    static readonly List<string> accents = ["US", "UK", "AUS"];

    Canvas canvas = null!;

    protected override IEnumerable<Asset> Needs => [GamePlayerPaper.Sheet, Widget.Kit];

    static LessonChoice Choice => Theatre.Keep<LessonChoice>();

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(GamePlayerPaper.Desk), Screen.Spot(0, 0));
        canvas = Put("Game player", new Canvas());
        canvas.Put("Page", new Panel(1236, 1040), new QuestionPage(), Canvas.Spot(1226, 600));
        PutChoice("Template", 210, Choice.Templates, Choice.Template, template => Choice.Template = template);
        PutChoice("Game", 390, Choice.Games, Choice.Game, game => Choice.Game = game);
        PutChoice("Lesson", 570, Choice.Lessons, Choice.Lesson, lesson => Choice.Lesson = lesson);
        PutChoice("Accent", 750, accents, DataSystem.Accent, SpeakWith);
        PutButtons();
        Object.Add(Cue.End());
    }

    /// <summary>
    /// SetUserData takes all the user's fields together, so the others are passed back as they are
    /// and only the accent changes.
    /// </summary>
    static void SpeakWith(string accent) =>
        DataSystem.SetUserData(DataSystem.SessionID, DataSystem.Email, DataSystem.ChildId, accent, DataSystem.Name);

    void PutChoice<T>(string label, float y, List<T> options, T chosen, Action<T> choose)
    {
        var list = canvas.PutDropDown(label, options.ConvertAll(option => $"{option}"), Canvas.Spot(Left, y), Width);
        list.SetQuietly(options.IndexOf(chosen));
        // The handler is added after the current choice has been set, so laying out the list
        // cannot reopen the scene.
        list.Changed += index =>
        {
            choose(options[index]);
            Open(SceneName).Forget(this);
        };
    }

    void PutButtons()
    {
        var listener = Object.Add(new GamePlayerDataListener());
        var again = canvas.PutRoundButton(Sign.Again, Canvas.Spot(Left - 166, 900), Colour.Teal, radius: 58);
        var play = canvas.PutTextButton("Play", Canvas.Spot(Left + 70, 900), sign: Sign.Play, width: 312);
        var plainly = canvas.PutTextButton("Play first row", Canvas.Spot(Left, 1044), Colour.Plum, width: Width);
        again.Clicked.Add(() => Open(SceneName).Forget(this));
        play.Clicked.Add(() => Open(Choice.Game).Forget(this));
        plainly.Clicked.Add(() => listener.LoadGame(Choice.Game));
        // A game outside the repertoire can still be read on the page, but neither button will
        // start it.
        play.Interactable = plainly.Interactable = Theatre.Current.Options.Repertoire.Contains(Choice.Game);
    }

    async Task Open(string sceneName)
    {
        // Input stays off during the handover so that a second press cannot start another. Only a
        // failure turns it on again, as success replaces the scene.
        canvas.TakesInput = false;
        try
        {
            await TrialLesson.HandOver(Choice.Prepare(), sceneName);
            _ = Scenes.LoadInBackground(sceneName);
        }
        catch
        {
            canvas.TakesInput = true;
            throw;
        }
    }
}
