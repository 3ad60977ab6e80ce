using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>It rises, and bursts when it is tapped or reaches the top. What was looked for can be in it.</summary>
sealed class Bubble(StandardCurriculumData? inside = null) : InteractableObject
{
    const float Top = 6;

    public bool IsBurst { get; private set; }

    /// <summary>Swells, drifts over to its column, and slowly rises in it.</summary>
    public void Float(float column)
    {
        Object.LocalScale = default;
        Object.ScaleTo(Chance.Range(0.5f, 0.95f), 0.8f);
        Object.MoveXTo(column, 1.6f).Eased(Ease.OutSine);
        Object.MoveYTo(Top, Chance.Range(7, 8.5f)).Eased(Ease.InSine).Then(Burst);
    }

    /// <summary>Swells, and rises no higher than there, until it is tapped.</summary>
    public void Hover(Vector2 place)
    {
        Object.LocalScale = default;
        Object.ScaleTo(Chance.Range(0.55f, 0.7f), 0.8f);
        Object
            .MoveTo(place, Chance.Range(2.4f, 3.2f))
            .Eased(Ease.InOutSine)
            .Then(() => Object.MoveYTo(place.Y + 0.25f, 1.5f).Eased(Ease.InOutSine).ThereAndBack().Forever());
    }

    public void Burst()
    {
        if (IsBurst)
            return;
        IsBurst = true;
        Sounds.SFX_Pop.Play();
        Particles.Burst(ParticleKind.Splash, Object.Position.AsVector2());
        Object.IsOn = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(Seabed.Bubble) { Order = Answer.Order });
        Object.Add(new CircleCollider { Radius = 1.4f });
        if (inside?.Image is { } picture)
            Object.PutPicture(picture, size: 1.5f, order: Answer.Order + 1);
    }

    protected override void OnStartPointerDown()
    {
        Burst();
        AudioHandler.PlayAside(inside?.Audio);
    }
}
