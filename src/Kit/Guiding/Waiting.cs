namespace Corvanta.Kit;

/// <summary>
/// Waits for a child whom somebody outside the games has asked for something, as patiently as the games do. One thing happens
/// without a child that has gone; before the next one the room dozes off.
/// </summary>
/// <param name="isTalking">Somebody is speaking to the child. If not said, whoever is heard is.</param>
public sealed class Waiting(Func<bool>? isTalking = null)
{
    readonly Silence silence = new(isTalking);

    /// <summary>For what happens without the child, too, once nobody is there any more.</summary>
    /// <inheritdoc cref="For(Func{bool}, float, Action, Action{bool}[])"/>
    public Story Awhile(Func<bool> answered, params Action<bool>[] signs) =>
        Watch(answered, Patience.Untouched, null, signs);

    /// <param name="alone">Nobody has touched anything for so long: it may happen without the child.</param>
    /// <param name="byItself">That.</param>
    /// <param name="signs">
    /// One at each silence, by turns. Each is told whether it may speak: a few remarks without an answer are enough.
    /// </param>
    public Story For(Func<bool> answered, float alone, Action byItself, params Action<bool>[] signs) =>
        Watch(answered, alone, byItself, signs);

    /// <summary>The child is told again and shown, in turn.</summary>
    public Story For(Beat done, Func<Beat> tell, Func<Beat> show) =>
        Awhile(() => done.IsOver, speaks => _ = speaks ? tell() : show(), _ => show());

    /// <summary>For a place where a child does as it likes: a sign at each silence, until somebody stops it.</summary>
    public Story Forever(params Action<bool>[] signs) => Watch(static () => false, float.PositiveInfinity, null, signs);

    Story Watch(Func<bool> answered, float alone, Action? byItself, Action<bool>[] signs)
    {
        yield return Wait.Any(Wait.Until(answered), Wait.While(isTalking ?? (static () => Ducking.IsAnyoneHeard())));
        silence.BeginAnew();
        for (var turn = 0; !answered(); )
        {
            yield return Wait.Frame;
            silence.Listen();
            if (silence.Untouched >= alone && !Nap.IsDue)
            {
                Nap.NoteStep();
                byItself?.Invoke();
                yield break;
            }
            if (silence.Untouched >= alone)
            {
                yield return Wait.For(Nap.Take());
                var voice = new StageObject("Greeting").Add(new SoundSource());
                yield return Wait.Any(Wait.Until(answered), voice.Play(Nap.Greeting));
                voice.Object.Destroy();
                silence.BeginAnew();
                turn = 0;
            }
            else if (signs is [] || !silence.IsOverForWhoIsAsked)
                continue;
            if (answered() || signs is [])
                continue;
            silence.Note();
            signs[turn++ % signs.Length](silence.MaySpeak);
        }
    }
}
