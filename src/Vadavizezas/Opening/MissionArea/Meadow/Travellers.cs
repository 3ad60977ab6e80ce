using Corvanta.Look;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Who goes on the first trip.</summary>
public sealed class Travellers(Actor pellix, Actor robin, Actor rurizu) : Companions
{
    bool isRobinTalking;

    public Actor Pellix => pellix;
    public Actor Robin => robin;

    /// <summary>Shy, and mostly out of sight.</summary>
    public Actor Rurizu => rurizu;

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
}
