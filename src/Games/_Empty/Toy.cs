using Sounds = Corvanta.Games.Empty.EmptyGameAudioDB;

namespace Corvanta.Games.Empty;

/// <summary>Whatever a child touches answers: this wobbles and makes its sound.</summary>
sealed class Toy : InteractableObject
{
    readonly Springy spring = new();
    readonly Sounds sound;

    public Toy(Sounds sound = Sounds.Rustle) => (this.sound, Draggable) = (sound, false);

    /// <summary>It hangs on a thread, and never quite comes to rest.</summary>
    public bool Swings { get; init; }

    /// <summary>A word that is heard in place of its sound.</summary>
    public SoundClip? Says { get; set; }

    protected override void Initialize()
    {
        Object.Add(spring);
        if (!Swings)
            return;
        Object.LocalAngle = -1.5f;
        this.TurnTo(1.5f, Chance.Range(2.2f, 3f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        if (Says == null)
            sound.Play();
        else
            Says.PlayCurriculum();
    }
}
