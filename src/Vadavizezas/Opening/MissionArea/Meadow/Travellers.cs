using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Who goes on the first trip.</summary>
public sealed class Travellers(Actor pellix, Actor robin, Actor rurizu) : Companions, ITimeOutHost
{
    static readonly SoundTable ticklish = SoundTable.Named("MARobinAudioDB");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");

    readonly SoundSource chirps = new(chirp) { Group = Mixer.Effects };
    bool isRobinTalking;

    public static Asset[] Needs =>
        [ticklish, chirp, Look.Cast.Pellix.Front, Look.Cast.Robin.Front, Look.Cast.Rurizu.Front];

    public Actor Pellix => pellix;
    public Actor Robin => robin;

    /// <summary>A tap tickles him.</summary>
    public OEInteractableObject RobinInteractable { get; } = new() { Role = CueRole.Toy };

    /// <summary>Shy, and mostly out of sight.</summary>
    public Actor Rurizu => rurizu;

    bool ITimeOutHost.TimeOutCanBeShown => true;

    // He is the one who brings the night.
    void ITimeOutHost.MakeWay() => pellix.MoveBy(new Vector2(0, -6), 0.6f).Eased(Ease.InBack);

    /// <summary>Pellix and Robin do the same.</summary>
    public void Play(string motion)
    {
        pellix.Play(motion);
        robin.Play(motion);
    }

    /// <summary>On the spot.</summary>
    public void Walk()
    {
        LookAtChild();
        pellix.Play("walk");
        robin.Play("stride");
    }

    protected override void OnCreated()
    {
        Add("Pellix", pellix);
        Add("Robin", robin);
        Add("Rurizu", rurizu);
        Object.Add(chirps);
        var touch = new OEInteractableObject { Role = CueRole.Toy };
        touch.OnTapped += _ =>
        {
            pellix.Play("hop");
            chirps.Play();
        };
        RobinInteractable.OnTapped += _ => Tickle();
        pellix.Object.Add(touch);
        robin.Object.Add(RobinInteractable);
    }

    // Robin talks with his arms too.
    protected override void Update()
    {
        if (isRobinTalking == IsSpeaking("Robin"))
            return;
        isRobinTalking = !isRobinTalking;
        if (robin.Doing is "idle" or "talk")
            robin.Play(isRobinTalking ? "talk" : "idle");
    }

    // Whatever is being said to the child goes first.
    void Tickle()
    {
        robin.Play("tickle");
        if (!IsTalking)
            Say(ticklish["OEMA1Robin004"]);
    }
}
