using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>Three dinosaurs race through a valley. The child pushes its own to the gap, and to the rock with the word.</summary>
[Scene("Jurassic Race"), NeedsLesson]
public sealed partial class DinosaurRace() : MiniGame(new AudioDB<Sounds>(), Colour.Moss)
{
    readonly LetterColours colours = new();
    readonly Track track = new();
    readonly List<Racer> racers = [];
    readonly List<StageObject> lanes = [];
    readonly Actor tilda = new(Tilda.Puppet) { HasShadow = false };
    readonly DarkBackground dark = new(Places.InFront - 1);
    Racer? chosen;
    int stumbles;

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    protected override IEnumerable<Asset> Needs =>
        [Valley.Sheet, Finds.Sheet, Tilda.Puppet, .. Breed.All.Select(breed => breed.Puppet)];

    Racer Own => chosen!;

    IEnumerable<Racer> Rivals => racers.Where(racer => racer != chosen);

    protected override void Cast()
    {
        PutValley();
        foreach (var (i, breed) in GameUtils.ShuffleList(Breed.All).Index())
            racers.Add(Put(breed.Puppet.Name, new Racer(breed, track), Places.Choice[i]).Sized(Places.ChoiceSize));
        foreach (var height in Places.Lanes)
            lanes.Add(Put("Lane", new Vector2(Places.Runner, height + Places.Chest)));
        Put("Tilda", tilda.SpeaksAs("Tilda"), Places.CallerWings).With(new Toy(() => RepeatWord()));
        tilda.Order = Places.InFront;
        Put("Dark", dark);
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        if (racers.Find(racer => HasDone(racer.Breed.Name)) is not { } own)
            return;
        // It is in the middle of its race.
        Take(own);
        _ = int.TryParse(Recall(Stumbling), out stumbles);
        gate.Destroy();
        racers.ForEach(racer => racer.Settle(FirstLaneOf(racer)));
        Race();
    }

    protected override Story Play()
    {
        Guide.IsHeldBack = true;
        (chosen == null ? Sounds.SFX_SelectionTheme : Sounds.SFX_RacerTheme).Play();
        yield return Enter();
        if (chosen == null)
        {
            yield return Wait.For(Choose());
            yield return Wait.For(LineUp());
            yield return Wait.For(CountDown());
            yield return Wait.Seconds(OutOfTheGate);
        }

        foreach (var (number, question) in NumberedQuestions)
        {
            yield return Wait.For(PassLogs($"Logs {number}"));
            yield return Wait.For(PassLogs($"More logs {number}"));
            yield return Wait.For(FindRock(question));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Right();
            yield return Wait.For(Leap());
            yield return Wait.For(RunFree());
        }

        yield return Wait.For(CrossTheLine());
        yield return Wait.For(HonourTheWinner());
        Finish();
    }
}
