using Sounds = Corvanta.Games.Empty.EmptyGameAudioDB;

namespace Corvanta.Games.Empty;

/// <summary>A sleepy bot is woken with a tap and given its hat. The README of the games tells how to copy it.</summary>
[Scene("_Empty")]
public sealed class EmptyGame() : MiniGame(new AudioDB<Sounds>())
{
    readonly Actor pellix = new(Pellix.Front) { Pace = 2.2f };
    readonly Actor bot = new(Bots.Front);
    readonly Toy sleeper = new(Sounds.Tap);
    readonly DraggableSlot head = new();
    readonly Hat hat = new();

    protected override IEnumerable<Asset> Needs => [Garden.Sheet, Pellix.Front, Bots.Front];

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Garden.Scenery), Garden.Corner).With(Sparkling(Sounds.Rustle));
        Put("Sun", new SpriteRenderer(Garden.Sun), Garden.SunHook).With(new Toy { Swings = true });
        foreach (var hook in Garden.CloudHooks)
            Put("Cloud", new SpriteRenderer(Garden.Cloud), hook).With(new Toy { Swings = true });
        Put("Mushroom", new SpriteRenderer(Garden.Mushroom), Garden.Right).With(new Toy());
        Put("Pellix", pellix.SpeaksAs("Pellix"), Garden.Wings).Sized(1.5f).With(new Toy(Sounds.Chirp));
        Put("Bot", bot.Wear("teal"), Garden.Middle).Sized(1.7f).With(sleeper);
        bot.Pin("hat").Put("Head", head).With(new CircleCollider { Radius = 0.6f });
        Put("Hat", new SpriteRenderer(Garden.PartyHat), Garden.OnMushroom).Sized(1.7f).With(hat);
        Put("Leaves", new SpriteRenderer(Garden.Leaves), Garden.Corner);
    }

    // What happens.
    protected override Story Play()
    {
        Analytics.CreateQuestion("hat", distractors: "", noOfDistractors: 0, mechanic: "drag");
        Hand.Speaks = false;
        Sounds.Music.Play();
        bot.Play("sleep");
        yield return Enter();
        yield return pellix.WalkTo(Garden.Left);

        pellix.Play("point");
        Say(Sounds.Wake);
        yield return Ask(sleeper.Tap(), hint: ShowTheTap);
        Sounds.Hello.Play();
        yield return bot.Play("wake");

        bot.LookAt(Garden.OnMushroom);
        Say(Sounds.Hat);
        Analytics.StartQuestion();
        yield return Ask(hat.DropOn(head), hint: ShowTheDrag);
        Analytics.CompleteQuestion(0);
        PutTheHatOn();

        yield return Wait.All(Say(Sounds.Praise), pellix.Play("cheer"), bot.Play("cheer"));
        yield return Wait.All(Say(Sounds.Goodbye), pellix.Play("wave"), bot.Play("wave"));
        Finish();
    }

    // What the child's deeds are answered with.
    protected override void OnCreated()
    {
        hat.Lifted += Analytics.QuestionInteracted;
        hat.Missed += () => Say(Sounds.Miss);
    }

    Beat ShowTheTap() => Wait.All(Say(Sounds.WakeHint), Hand.Tap(bot.Pin("mouth")));

    Beat ShowTheDrag() => Wait.All(Say(Sounds.HatHint), Hand.Drag(hat.Middle, to: bot.PlaceOf("hat")));

    void PutTheHatOn()
    {
        hat.Object.Destroy();
        bot.Wear("party").Gaze = default;
        Sounds.Right.Play();
        Particles.Burst(ParticleKind.Confetti, bot.PlaceOf("hat"));
    }
}
