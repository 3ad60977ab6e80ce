using Sounds = Corvanta.Games.Trainer.TrainerGameAudioDB;

namespace Corvanta.Games.Trainer;

/// <summary>Something from the shelf. It says its name when it is touched, and glides home unless it is wanted.</summary>
sealed class Thing(Word word) : InteractableObject
{
    const float Size = 2.1f;

    /// <summary>It was carried to the suitcase, and is not what Pellix needs.</summary>
    public Action? Refused { get; set; }

    public Word Word => word;

    /// <summary>Down into the suitcase, so that it just looks out.</summary>
    public Beat Sink()
    {
        var place = Luggage.Floor + new Vector2(Chance.Range(-1.9f, 1.9f), 1.9f);
        return Wait.All(Object.JumpTo(place, 1, 0.5f), Object.ScaleTo(0.62f, 0.5f));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new BoxCollider { Size = new(Size) });
        if (word.Picture != null)
            Object.PutPicture(word.Picture, Size, Luggage.InFront - 1);
        else
            Object.Add(new TextRenderer(word.Text, 0.9f) { Order = Luggage.InFront - 1, Colour = Colour.Ink });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Rustle.Play();
        word.Sound.PlayAside();
    }

    protected override void OnDragComplete()
    {
        if (Vector2.Distance(Object.Position.AsVector2(), Luggage.Floor) < Luggage.Reach)
            Refused?.Invoke();
        base.OnDragComplete();
    }
}
