/*
 * Runs the island scene from the lesson to the final hiccups. Learn restores what was already
 * eaten, and Play lets the child choose a parrot if none is chosen, then feeds the due letters one
 * after another through Feed. GrowFruits connects each fruit's events to Taste, Follow and LookUp,
 * which is how the child's dragging reaches the round that is waiting. The fruits and eaten lists
 * are shared by all these steps.
 */
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A parrot says a letter, and the child feeds it the fruit that says the same. In the end it has the hiccups.</summary>
[Scene("Polly"), NeedsLesson]
public sealed partial class Polly() : ParrotGame(Colour.Leaf)
{
    readonly List<Fruit> fruits = [];
    StageObject stage = null!;
    StageObject bowl = null!;

    protected override IEnumerable<Asset> Needs => [Island.Sheet, Pole.Sheet, Burp.Sheet, .. ParrotPuppet.Islanders];

    private protected override Puppet[] Parrots => ParrotPuppet.Islanders;

    private protected override (Vector2 Place, float Size) Perch => (Island.Perch, 1.35f);

    /// <summary>
    /// Keeps the stage as well as the bowl, because GrowFruits needs both; the scenery has to be in
    /// place before any fruit grows.
    /// </summary>
    private protected override void PutScenery(StageObject stage) => bowl = Island.PutOn(this.stage = stage);

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        foreach (var letter in Done)
        {
            // Letters done earlier count as eaten, so Hiccup brings them up too and the belly
            // starts at the right size.
            eaten.Add(letter.Wanted);
            Polly.Swallow();
        }
        // With a parrot already chosen the fruit grows here and Play skips it; otherwise Play
        // grows it after the choice.
        if (IsChosen)
            StartRoutine(GrowFruits());
    }

    protected override Story Play()
    {
        Sounds.Music.Play();
        yield return Enter();
        if (Lesson.Questions.Count == 0)
        {
            Log.Warning("There is no letter to feed.");
            Back.OnBackToMissionArea();
            yield break;
        }
        if (!IsChosen)
        {
            yield return Wait.For(Choose());
            yield return Wait.For(GrowFruits());
        }
        yield return Guide.Say(Moment.Task);

        var inTurn = Draw(() => GameUtils.ShuffleList(Agenda));
        // Due is looked up again on every pass, so this takes the first letter in the drawn order
        // that is still due and ends when there is none.
        while (inTurn.Find(Due.Contains) is { } letter)
        {
            Begin(letter);
            yield return Wait.For(Feed(letter.Wanted));
            if (Done.Count == 1)
                Analytics.RecordTapsForScreen1();
        }

        Complete();
        yield return Wait.For(Hiccup());
        Finish();
    }

    Story GrowFruits()
    {
        Sounds.CameraMoveLeft.Play();
        foreach (var (letter, place) in Agenda.Zip(Island.Places(Agenda.Count)))
        {
            // Every place gets its stalk, even for a letter that is done, so the remaining fruits
            // keep their places.
            Island.PutStalk(stage, place);
            if (!Due.Contains(letter))
                continue;
            var fruit = Put("Fruit", new Fruit(Island.Fruits[Choice], letter, Colours), place);
            fruit.BelongsTo(Polly, bowl);
            // Nothing is asked for yet; Feed gives out the roles anew for each letter.
            fruit.Role = CueRole.Wrong;
            fruit.Offered += Taste;
            fruit.Carried += Follow;
            fruit.LetGo += LookUp;
            fruits.Add(fruit);
            Sounds.ObjectScale.Play();
            fruit.Grow();
            yield return Wait.Seconds(0.18f);
        }
    }

    // It has eaten every letter, and up they come again.
    Story Hiccup()
    {
        Celebrate();
        LookCloser();
        foreach (var letter in eaten)
        {
            yield return Wait.Seconds(0.25f);
            Sounds.PollySheepish.Play();
            Polly.Play("hiccup");
            // The "hiccup" motion stretches the body most at .24 s and has the mouth open from .16
            // s, so the burp leaves at the right moment.
            yield return Wait.Seconds(0.26f);
            var burp = Put("Burp", new Burp(letter, Colours), Polly.Mouth);
            yield return Wait.For(burp.Rise(new Vector2(Chance.Range(-0.8f, 0.8f), 2.4f)));
        }
        Sounds.PollySheepishBlinking.Play();
        yield return Polly.Play("shy");
        LookBack();
        yield return Wait.For(HangUpsideDown());
    }

    // With a tummy like that nobody flies far: it gets as far as the top of its ring, and swings there head down.
    Story HangUpsideDown()
    {
        Sounds.PollyHopOut.Play();
        // Not waited for, so the turn runs alongside the flight, and both take 1.2 seconds.
        Polly.TurnTo(180, 1.2f).Eased(Ease.InOutSine);
        yield return Wait.For(Polly.FlyTo(Island.TopOfRing, Perch.Size, 1.2f));
        Sounds.PollyHappy.Play();
        Polly.Play("gape");
        Particles.Burst(ParticleKind.Leaves, Island.TopOfRing);
        // The swings die down round 180: 16, 14, 12 and then 10 degrees to alternate sides.
        foreach (var angle in new[] { 196, 166, 192, 170 })
            yield return Polly.TurnTo(angle, 0.5f).Eased(Ease.InOutSine);
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Hearts, Polly.Mouth);
        // This swinging has no end, so waiting for it would keep the scene from finishing.
        Polly.TurnTo(188, 0.7f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Wait.Seconds(0.8f);
    }
}
