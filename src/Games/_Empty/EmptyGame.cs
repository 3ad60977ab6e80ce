using Sounds = Corvanta.Games.Empty.EmptyGameAudioDB;

namespace Corvanta.Games.Empty;

/// <summary>A sleepy bot is woken, and looks for what it dreamt of. The README of the games tells how to copy it.</summary>
[Scene("_Empty"), NeedsLesson("Crab Bubbles", Others = 2)]
public sealed class EmptyGame() : MiniGame(new AudioDB<Sounds>())
{
    readonly Actor pellix = new(Pellix.Front) { Pace = 2.2f };
    readonly Actor bot = new(Bots.Front);
    Toy sleeper = null!;
    SoundClip? dream;

    protected override IEnumerable<Asset> Needs => [Garden.Sheet, Pellix.Front, Bots.Front];

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Garden.Scenery), Garden.Corner).With(Sparkling(Sounds.Rustle));
        Put("Sun", new SpriteRenderer(Garden.Sun), Garden.SunHook).With(new Toy(Rustle) { Swings = true });
        Put("Mushroom", new SpriteRenderer(Garden.Mushroom), Garden.Right).With(new Toy(Rustle));
        Put("Pellix", pellix.SpeaksAs("Pellix"), Garden.Wings).Sized(1.5f).With(new Toy(() => Sounds.Chirp.Play()));
        Put("Bot", bot.Wear("teal"), Garden.Middle).Sized(1.7f).With(sleeper = new Toy(Mumble));
        Put("Leaves", new SpriteRenderer(Garden.Leaves), Garden.Corner);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        bot.Play("sleep");
        yield return Enter();
        yield return pellix.WalkTo(Garden.Left);
        yield return Say(Sounds.Greeting);

        yield return Ask(sleeper.Tap(), () => Hand.Tap(bot.Pin("mouth")));
        Sounds.Hello.Play();
        yield return bot.Play("wake");

        foreach (var question in Questions)
            yield return Wait.For(FindDream(question));

        bot.Wear("party");
        yield return Wait.All(Say(Sounds.Goodbye), pellix.Play("cheer"), bot.Play("cheer"));
        Finish();
    }

    Story FindDream(Question question)
    {
        var cards = question.Answers(others: 2).Select(HangUp).ToList();
        var wanted = cards.Find(card => card.Means == question.Wanted)!;
        yield return Wait.All([.. cards.Select(card => card.Hang(isDown: true))]);

        // Tapped, the bot says it again.
        dream = question.Wanted.Audio;
        bot.Play("hop");
        yield return Tell(question.Wanted);
        yield return Ask(question.Wanted, cards, () => Hand.Tap(wanted));
        Right();

        Sounds.Right.Play();
        Particles.Burst(ParticleKind.Confetti, wanted.Object.Position.AsVector2() + Garden.CardMiddle);
        yield return bot.Play("cheer");
        yield return Wait.All([.. cards.Select(card => card.Hang(isDown: false))]);
        cards.ForEach(card => card.Object.Destroy());
    }

    static void Rustle() => Sounds.Rustle.Play();

    void Mumble()
    {
        if (dream == null)
            Sounds.Tap.Play();
        else
            dream.PlayCurriculum();
    }

    Card HangUp(Item word, int place)
    {
        var card = Put("Card", new Card(word), Garden.CardPlace(Garden.CardColumns[place].X, isDown: false));
        card.Touched = () => Judge(card);
        return card;
    }
}
