namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>A peg in the row that waits for its cog, and lights up when the robot says its sound.</summary>
sealed class Slot(StandardPhonemeData sound) : DraggableSlot
{
    const int Order = 10;

    readonly SpriteRenderer gap = new(Workshop.Gap) { Order = Order + 1 };
    readonly SpriteRenderer invitation = new(Workshop.Gap) { Order = Order + 1 };

    public StandardPhonemeData Sound => sound;

    /// <summary>The one that belongs here, once the robot has heard it.</summary>
    public Cog? Cog { get; set; }

    /// <summary>What the child carries can be put here.</summary>
    public bool IsInviting
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            invitation.ScaleTo(value ? 1 : 0, 0.2f).Eased(Ease.OutQuad);
        }
    }

    public bool Takes(Cog cog) => cog.Sound.Text == sound.Text;

    /// <summary>Says its sound. With a cog on it, that one lights up.</summary>
    public Beat Read() => Cog?.Read() ?? Glow(sound.Audio.PlayInTurn());

    public Beat Glow(Beat meanwhile)
    {
        return StartRoutine(Glowing());

        Story Glowing()
        {
            gap.ScaleTo(1, 0.15f).Eased(Ease.OutBack);
            yield return meanwhile;
            gap.ScaleTo(0, 0.2f);
        }
    }

    protected override void OnCreated()
    {
        Object.Put("Peg", new SpriteRenderer(Workshop.Peg) { Order = Order });
        Object.Put("Gap", gap).Object.LocalScale = default;
        Object.Put("Invitation", invitation).Object.LocalScale = default;
        Object.Add(new CircleCollider(0.9f));
    }
}
