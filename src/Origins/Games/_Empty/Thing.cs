using Sounds = Corvanta.Games.Trainer.TrainerGameAudioDB;

namespace Corvanta.Games.Trainer;

/// <summary>Something from the shelf, to be packed.</summary>
sealed class Thing(Item word) : CarriedAnswer(word)
{
    const float Size = 2.1f;

    /// <summary>Down into the suitcase, so that it just looks out.</summary>
    public Beat Sink()
    {
        // It stays there.
        (Draggable, DropTarget) = (false, null);
        var place = Luggage.Floor + new Vector2(Chance.Range(-1.9f, 1.9f), 1.9f);
        return Wait.All(Object.JumpTo(place, 1, 0.5f), Object.ScaleTo(0.62f, 0.5f));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new BoxCollider { Size = new(Size) });
        Object.PutItem(Means, Size, Luggage.InFront - 1);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Rustle.Play();
        base.OnStartPointerDown();
    }
}
