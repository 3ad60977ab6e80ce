using Sounds = Corvanta.Games.Trainer.TrainerGameAudioDB;

namespace Corvanta.Games.Trainer;

/// <summary>Something from the shelf, to be packed.</summary>
sealed class Thing(Item word) : CarriedAnswer(word)
{
    const float Size = 2.1f;

    Renderer picture = null!;

    /// <summary>Down into the suitcase, so that it just looks out.</summary>
    /// <param name="place">From the left. There are four.</param>
    public Beat Sink(int place)
    {
        // It stays there.
        (Draggable, DropTarget) = (false, null);
        picture.Order = Luggage.InFront - 1;
        var seat = Luggage.Floor + new Vector2(1.25f * place.CenterAlign(4), 1.9f);
        return Wait.All(Object.JumpTo(seat, 1, 0.5f), Object.ScaleTo(0.62f, 0.5f));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new BoxCollider { Size = new(Size) });
        // Until it is packed, nothing hides it.
        picture = Object.PutItem(Means, Size, Luggage.InFront + 2);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Rustle.Play();
        base.OnStartPointerDown();
    }
}
