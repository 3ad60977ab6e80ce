using System.Globalization;
using Corvanta.Games.Party;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Treats come along one by one. Two wait for them, and each wishes for another kind.</summary>
[Scene("Halloween Candy", Theme.Halloween)]
[Scene("Jungle Candy", Theme.Jungle)]
[NeedsLesson(Template = "Apple")]
public sealed partial class CandyGame(Theme theme)
    : MiniGame(new AudioDB<Sounds>($"{theme}"), theme == Theme.Halloween ? Colour.Plum : Colour.Moss)
{
    readonly LetterColours colours = new();
    readonly Dressing dressing = Dressing.Of(theme);
    readonly Belt belt = new();
    readonly DarkBackground dark = new();
    readonly List<Eater> eaters = [];
    readonly Dictionary<string, Tally> tallies = [];
    Menu menu = null!;
    double began;

    protected override IEnumerable<Asset> Needs =>
        [dressing.Sheet, Treats.Sheet, Emblem.Sheet, dressing.Guest, .. dressing.Eaters];

    protected override void Cast()
    {
        Put("Belt", belt);
        var scenery = Put("Scenery", Sparkling(Sounds.Halloween_Candy_Tap)).Object;
        dressing.PutBackground(scenery);
        Voice[] voices = [Voice.Theo, Voice.Nora];
        foreach (var (i, puppet) in dressing.Eaters.Index())
        {
            var board = Put("Board", new Board(dressing.Board, colours), Places.Boards[i]);
            var eater = Put(puppet.Name, new Eater(puppet, voices[i], dressing.Mouth, board), Places.Waiting[i]);
            eater.Touched += () => Repeat(eater);
            eaters.Add(eater);
        }
        dressing.PutForeground(scenery, () => belt.Travelled);
        Put("Dark", dark);
        if (GameOptions.Chosen.ShowsStates)
            Put("States", new StateMonitor(belt), Screen.Spot(960, 60));
    }

    /// <summary>Several guests have the same wish.</summary>
    public override IEnumerable<Question> Taught => base.Taught.DistinctBy(question => question.Wanted.Text);

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        menu = Menu.Of(lesson);
        var unwanted = string.Concat(menu.Unwanted.Select(wish => $"{wish.Name},"));
        foreach (var wish in menu.Coming.DistinctBy(wish => wish.Name))
            Analytics.CreateQuestion(wish.Name, unwanted, menu.Unwanted.Count, "drag");
        // Somebody may wish for what never comes.
        foreach (var wish in menu.Coming.Append(menu.Left).Append(menu.Right))
            tallies[wish.Name] = new Tally();
    }

    protected override Story Play()
    {
        Sounds.Halloween_Candy_Halloween.Play();
        yield return Enter();
        using (InputController.Disabled)
            yield return Wait.For(Introduce());

        yield return Guide.Say(Moment.Task);
        began = Clock.Time;
        Analytics.StartQuestion();
        foreach (var wish in menu.Coming.Take(GameOptions.Chosen.MaximumAmountOfCandies ?? menu.Coming.Count))
        {
            yield return Ask(StartRoutine(Serve(wish)), RemindOfTreat, ShowWay, CarryIt);
            if (Clock.Time - began > GameOptions.Chosen.MaximumGameTime)
                break;
        }

        SaveAnalytics();
        Complete();
        yield return Wait.For(Celebrate());
        Finish();
    }

    // Both kinds were asked for at the same time.
    void SaveAnalytics()
    {
        var seconds = (int)(Clock.Time - began) / Math.Max(1, tallies.Count);
        foreach (var (i, question) in Analytics.Questions.Index())
            if (tallies[question.QuestionText] is { IsEmpty: false } tally)
                Analytics.CompleteQuestion(i, tally.Accuracy.ToString(CultureInfo.InvariantCulture), seconds);
        Analytics.RecordTapsForScreen1();
    }

    /// <summary>What has become of the treats of one kind.</summary>
    sealed class Tally
    {
        public int Right { get; set; }
        public int Wrong { get; set; }
        public int Missed { get; set; }

        public bool IsEmpty => Right + Wrong + Missed == 0;

        public float Accuracy => Right / (float)(Right + Wrong + Missed);
    }
}
