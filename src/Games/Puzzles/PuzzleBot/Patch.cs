using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>The bot that is put together from parts of others, and keeps losing its pieces.</summary>
sealed class Patch : InteractableObject
{
    /// <summary>What it says, by the moments of a visit.</summary>
    public static SoundTable Lines { get; } = SoundTable.Named("PuzzleBotIntroOutroTransition");

    readonly Actor actor = new(Bots.Front);
    readonly SoundSource voice = new();

    public Beat Play(string motion) => actor.Play(motion);

    public void LookAt(Vector2 place) => actor.LookAt(place);

    public Beat Say(string line) => voice.Play(Lines[line]);

    public void BeGlad() => actor.Play("hello");

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(voice);
        Object.Add(actor.SpeaksAs("Patch"));
        actor.Order = 300;
        actor.Wear("teal").Wear("coral", on: "armR").Wear("marigold", on: "curl").Wear("lilac", on: "footL");
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PuzzleBotWaiting.Play();
        actor.Play("giggle");
    }
}
