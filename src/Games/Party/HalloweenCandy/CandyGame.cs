using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Treats come along one by one. Two wait for them, and each wishes for another kind.</summary>
[Scene("Halloween Candy", Theme.Halloween)]
[Scene("Jungle Candy", Theme.Jungle)]
[NeedsLesson(Template = "Apple")]
[Habits(Habit.AsksTogether, Habit.WantsSeveral)]
public sealed partial class CandyGame(Theme theme)
    : MiniGame(new AudioDB<Sounds>($"{theme}"), theme == Theme.Halloween ? Colour.Plum : Colour.Moss)
{
    readonly LetterColours colours = new();
    readonly Dressing dressing = Dressing.Of(theme);
    readonly Belt belt = new();
    readonly DarkBackground dark = new();
    readonly List<Eater> eaters = [];
    readonly SpriteGlowEffect basketRim = new()
    {
        Enabled = false,
        DrawOutside = true,
        OutlineColor = Colour.Cream,
        OutlineWidth = 9,
    };
    Menu menu = null!;

    public override IEnumerable<Question> Taught => menu.Questions;

    protected override string Mechanic => "drag";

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
        Put("Basket", new SpriteRenderer(dressing.Basket) { Order = Places.Belt + 3 }, Places.Basket)
            .With(new Toy(() => Sounds.Halloween_Candy_Basket.Play()))
            .With(basketRim);
        Put("Dark", dark);
        if (GameOptions.Chosen.ShowsStates)
            Put("States", new StateMonitor(belt), Screen.Spot(960, 60));
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        menu = Draw(() => Menu.Of(lesson));
        // Somebody may wish for what never comes.
        foreach (var wish in menu.Coming.Append(menu.Left).Append(menu.Right))
            tallies[wish.Name] = Recall(TallyOf(wish));
        foreach (var (eater, wish) in eaters.Zip([menu.Left, menu.Right]))
            eater.Ask(wish);
        coming.AddRange(menu.Coming.Index().Take(GameOptions.Chosen.MaximumAmountOfCandies ?? menu.Coming.Count));
        GiveBackEaten();
        Guide.Add(Moment.Task, "TaskOthers", () => menu.Unwanted.Count > 0);
    }

    protected override Story Play()
    {
        Sounds.Halloween_Candy_Halloween.Play();
        using (InputController.Disabled)
        {
            yield return Enter();
            yield return Wait.For(IsUnderWay ? ReadBoards() : Introduce());
        }

        yield return Guide.Say(Moment.Task);
        // Both kinds are asked for at the same time.
        Due.ToList().ForEach(Begin);
        began = Clock.Time;
        while (coming is [var (_, wish), ..])
            yield return Wait.For(Serve(wish));
        yield return Wait.For(Celebrate());
        Finish();
    }
}
