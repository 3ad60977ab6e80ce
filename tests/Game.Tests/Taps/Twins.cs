namespace Corvanta.Game.Tests;

/// <summary>
/// Two theatres with the same seed play alike. Both get the same taps, but the second gets those without a sound a tenth
/// of a second later: whatever the first shows by then, and the second does not, is the answer.
/// </summary>
/// <param name="moments">After so many seconds of play, everything in sight is tapped in turn.</param>
sealed class Twins(string scene, float[] moments, int columns, int rows)
{
    readonly List<float> left = [.. moments];
    readonly HashSet<(float Moment, string Name)> settled = [];
    readonly List<string> silences = [];

    /// <summary>All taps without an answer.</summary>
    public List<string> FindSilences()
    {
        // What came while the twins still differed, or after a tap that led away, has another round.
        while (left.Count > 0)
            TapEverything();
        return silences;
    }

    void TapEverything()
    {
        using var first = new Twin(scene);
        List<Tap> taps = [];
        List<float> whole = [];
        foreach (var moment in left)
        {
            first.PlayTo(moment);
            taps.AddRange(TapAllInSight(first, moment));
            if (first.IsThere)
                whole.Add(moment);
        }
        var unclear = Compare(taps);
        if (taps.Count == 0)
            whole.Add(left[0]);
        else if (unclear.Count == taps.Count)
            throw new InvalidOperationException($"{scene} does not play alike twice.");
        left.RemoveAll(moment => whole.Contains(moment) && !unclear.Exists(tap => tap.Moment == moment));
    }

    List<Tap> TapAllInSight(Twin first, float moment)
    {
        List<Tap> taps = [];
        while (first.IsThere && Spot.InSight(columns, rows).Find(IsNew) is { } spot)
        {
            taps.Add(new(moment, spot, Before: first.Look(), After: first.After(spot)));
            first.Pass();
            first.LetGo();
        }
        return taps;

        bool IsNew(Spot spot) =>
            !settled.Contains((moment, spot.Name)) && !taps.Exists(tap => tap.Spot.Name == spot.Name);
    }

    /// <summary>Answers those before which the twins were not alike, so that no answer could be told.</summary>
    List<Tap> Compare(List<Tap> taps)
    {
        using var second = taps.Exists(tap => tap.After != null) ? new Twin(scene) : null;
        return [.. left.SelectMany(Unclear)];

        List<Tap> Unclear(float moment)
        {
            second?.PlayTo(moment);
            return taps.FindAll(tap => tap.Moment == moment && !IsSettled(tap, second));
        }
    }

    bool IsSettled(Tap tap, Twin? second)
    {
        var areAlike = true;
        if (tap.After == null)
        {
            second?.Pass(tap.Spot);
            second?.Pass();
        }
        else
        {
            areAlike = !tap.Before.DiffersFrom(second!.Look());
            var usual = second.After(null)!;
            second.Pass(tap.Spot);
            if (areAlike && !tap.After.DiffersFrom(usual))
                silences.Add($"{scene} after {tap.Moment} s: no answer from {tap.Spot}");
        }
        second?.LetGo();
        if (areAlike)
            settled.Add((tap.Moment, tap.Spot.Name));
        return areAlike;
    }

    /// <param name="After">None, if it was heard at once.</param>
    sealed record Tap(float Moment, Spot Spot, Impression Before, Impression? After);
}
