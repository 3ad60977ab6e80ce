namespace Corvanta.Core;

/// <summary>The usual way to show <see cref="Help"/>: what is right hops and sparkles, and the rest turns grey.</summary>
sealed class Emphasis : Component
{
    const float BetweenHops = 1.6f;

    ContentFader? fader;
    Routine? calling;

    public void Show(Help help)
    {
        calling?.Stop();
        calling = help == Help.PointOut ? StartRoutine(Call()) : null;
        if (help == Help.StepBack)
            (fader ??= Object.Get<ContentFader>() ?? Object.Add(new ContentFader())).GreyOut();
        else
            fader?.RevertColor();
    }

    Story Call()
    {
        while (true)
        {
            Particles.Burst(ParticleKind.Sparkles, Object.Position.AsVector2());
            this.PunchScale(0.15f, 0.7f, vibrato: 4);
            yield return Wait.Seconds(BetweenHops);
        }
    }
}
