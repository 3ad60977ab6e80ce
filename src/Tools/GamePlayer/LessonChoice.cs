namespace Corvanta.Tools;

/// <summary>What the game player shows: a template, one of its games, one of that game's lessons. It outlives the scene.</summary>
sealed class LessonChoice
{
    public const string FirstGame = "Letter Doors";

    // No row of the table is a pear, so it is shown with the rows of its nearest relative.
    const string Pear = "Pear";

    readonly List<TrialLesson> all = TrialLesson.All();

    public LessonChoice() => Lesson = all.First(lesson => lesson.Row.Game == FirstGame);

    public TrialLesson Lesson { get; set; }

    public string Template
    {
        get => field ?? Lesson.Row.Template;
        set
        {
            field = value;
            Lesson = OfTemplate.First();
        }
    }

    public string Game
    {
        get => Lesson.Row.Game;
        set => Lesson = OfTemplate.First(lesson => lesson.Row.Game == value);
    }

    public List<string> Templates => [.. all.Select(lesson => lesson.Row.Template).Append(Pear).Distinct().Order()];

    public List<string> Games => [.. OfTemplate.Select(lesson => lesson.Row.Game).Distinct().Order()];

    public List<TrialLesson> Lessons => [.. OfTemplate.Where(lesson => lesson.Row.Game == Game)];

    IEnumerable<TrialLesson> OfTemplate =>
        all.Where(lesson => lesson.Row.Template == (Template == Pear ? "Lemon" : Template));

    public GameData Prepare()
    {
        var game = Lesson.Prepare();
        game.Template = Template;
        return game;
    }
}
