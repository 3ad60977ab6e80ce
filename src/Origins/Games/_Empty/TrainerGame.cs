using Sounds = Corvanta.Games.Trainer.TrainerGameAudioDB;

namespace Corvanta.Games.Trainer;

/// <summary>Pellix packs his suitcase for a journey. The README of the classic games tells how to copy it.</summary>
[Scene("Trainer")]
[Habits(Habit.NamesFirst, Habit.BeginsAtOnce)]
public sealed class TrainerGame() : WordGame("Trainer", new AudioDB<Sounds>(), table: "Trainer")
{
    readonly Actor pellix = new(Pellix.Front);
    readonly Springy lid = new();
    readonly List<Thing> packed = [];
    StageObject suitcase = null!;
    readonly TextRenderer label = new("", 0.9f) { Order = Luggage.InFront + 1, Colour = Colour.Coral };

    protected override IEnumerable<Asset> Needs => [Luggage.Sheet, Pellix.Front];

    // More would not fit in.
    protected override int LevelLength => 4;

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Luggage.Scenery), Luggage.Corner).With(Sparkling(Sounds.Rustle));
        Put("Pellix", pellix.SpeaksAs("Pellix"), Luggage.Beside).Sized(1.7f).With(new Toy(() => Sounds.Chirp.Play()));
        Put("Lid", new SpriteRenderer(Luggage.Lid), Luggage.Floor).With(lid);
        suitcase = Put("Suitcase", new SpriteRenderer(Luggage.Front) { Order = Luggage.InFront }, Luggage.Floor).Object;
        Put("Label", label, Luggage.Label);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        yield return Enter();
        yield return Wait.All(pellix.Play("wave"), Say(Sounds.Greeting));
        foreach (var question in Questions)
            yield return Wait.For(Pack(question));

        label.Text = "";
        yield return Wait.For(Close());
        Particles.Burst(ParticleKind.Confetti, Luggage.Floor + Vector2.UnitY);
        yield return Wait.All(Say(Sounds.Goodbye), pellix.Play("cheer"));
        yield return Wait.All(
            pellix.MoveBy(Luggage.Away, 2),
            lid.MoveBy(Luggage.Away, 2),
            suitcase.MoveBy(Luggage.Away, 2)
        );
        Finish(isStageEmpty: true);
    }

    Story Pack(Question question)
    {
        label.Text = question.Wanted.Text;
        yield return Tell(question.Wanted);
        // What is packed does not lie on the shelf again.
        var all = question.Others.Concat(Agenda.SelectMany(other => other.Others.Append(other.Wanted)));
        var left = all.Except([.. Done.Select(done => done.Wanted), question.Wanted]);
        // Nobody can be wrong before the question.
        var things = (question with { Others = [.. left] }).Answers(others: 2).Select(Lay).ToList();
        var wanted = things.Find(thing => thing.Means == question.Wanted)!;

        yield return Ask(question.Wanted, things, () => Hand.Drag(wanted, Luggage.Floor));
        Right();
        Sounds.Right.Play();
        lid.Nudge();
        yield return Wait.All(pellix.Play("cheer"), wanted.Sink(packed.Count));
        things.Remove(wanted);
        packed.Add(wanted);
        yield return Wait.All([.. things.Select(thing => thing.ScaleTo(0, 0.3f).Eased(Ease.InBack))]);
        things.ForEach(thing => thing.Object.Destroy());
    }

    Story Close()
    {
        yield return Wait.All([.. packed.Select(thing => thing.MoveBy(-1.2f * Vector2.UnitY, 0.4f))]);
        packed.ForEach(thing => thing.Object.Destroy());
        yield return lid.ScaleYTo(Luggage.Closed, 0.3f).Eased(Ease.InQuad);
        Sounds.Rustle.Play();
    }

    Thing Lay(Item word, int place) => Put("Thing", new Thing(word) { DropTarget = suitcase }, Luggage.Shelf[place]);
}
