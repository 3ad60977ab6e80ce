namespace Corvanta.Kit;

/// <summary>
/// Waits for a child whom somebody has asked for something, as patiently as the games do. All time counts from the last
/// word. One thing happens without a child that has gone; before the next one the room dozes off.
/// </summary>
/// <param name="isTalking">Somebody is speaking to the child.</param>
public sealed class Waiting(Func<bool> isTalking)
{
    const float Growth = 2;

    // Who has just touched something is still at it.
    const float AfterTouch = 4;

    /// <summary>For what happens without the child, too, once nobody is there any more.</summary>
    /// <inheritdoc cref="For"/>
    public Story Awhile(Func<bool> answered, params Action<bool>[] signs) =>
        Watch(answered, Patience.Untouched, null, signs);

    /// <param name="alone">Nobody has touched anything for so long: it may happen without the child.</param>
    /// <param name="byItself">That.</param>
    /// <param name="signs">
    /// One at each silence, by turns. Each is told whether it may speak: a few remarks without an answer are enough.
    /// </param>
    public Story For(Func<bool> answered, float alone, Action byItself, params Action<bool>[] signs) =>
        Watch(answered, alone, byItself, signs);

    /// <summary>For a place where a child does as it likes: a sign at each silence, until somebody stops it.</summary>
    public Story Forever(Action<bool> sign) => Watch(static () => false, float.PositiveInfinity, null, [sign]);

    Story Watch(Func<bool> answered, float alone, Action? byItself, Action<bool>[] signs)
    {
        yield return Wait.Any(Wait.Until(answered), Wait.While(isTalking));
        var (told, touched, quiet) = (0f, 0f, 0f);
        // If there was a question, it was the first remark.
        var (shown, remarks) = (0, byItself == null ? 0 : 1);
        while (!answered())
        {
            yield return Wait.Frame;
            (told, touched) = (told + Clock.Delta, touched + Clock.Delta);
            quiet = isTalking() ? 0 : quiet + Clock.Delta;
            if (Input.IsPressed)
                (touched, remarks) = (0, 0);
            if (told >= alone && touched >= alone)
            {
                if (!Nap.IsDue)
                {
                    Nap.NoteStep();
                    byItself?.Invoke();
                    yield break;
                }
                yield return Wait.For(Nap.Take());
                var voice = new StageObject("Greeting").Add(new SoundSource());
                yield return Wait.Any(Wait.Until(answered), voice.Play(Nap.Greeting));
                voice.Object.Destroy();
                if (signs is [var ask, ..] && !answered())
                    ask(true);
                (told, touched, quiet, shown, remarks) = (0, 0, 0, 1, 1);
                continue;
            }
            var maySpeak = remarks < Patience.Remarks;
            var silence = maySpeak
                ? Math.Min(Patience.Thinking + Growth * shown, Patience.LongestSilence)
                : Patience.BetweenBreaths;
            if (signs is [] || quiet < silence || touched < AfterTouch)
                continue;
            signs[shown++ % signs.Length](maySpeak);
            (remarks, quiet) = (remarks + 1, 0);
        }
    }
}
