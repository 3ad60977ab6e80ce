using Sounds = Corvanta.Games.Trainer.TrainerGameAudioDB;

namespace Corvanta.Games.Trainer;

/// <summary>Something from the shelf. It says its name when it is touched, and glides home unless it is wanted.</summary>
sealed class Thing(Item word) : InteractableObject, IChoice
{
    const float Size = 2.1f;

    /// <summary>It was carried to the suitcase. Is it what Pellix needs?</summary>
    public Func<bool>? Offered { get; set; }

    public Item Means => word;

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
        Object.PutItem(word, Size, Luggage.InFront - 1);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Rustle.Play();
        word.Audio.PlayCurriculum();
    }

    protected override void OnDragComplete()
    {
        var isOverSuitcase = Vector2.Distance(Object.Position.AsVector2(), Luggage.Floor) < Luggage.Reach;
        if (!isOverSuitcase || Offered?.Invoke() != true)
            base.OnDragComplete();
    }
}
