namespace Corvanta.Backend.Calls;

/// <summary>How often one and the same may do something before a while has passed. A restart forgives all.</summary>
sealed class Allowance(TimeProvider time, int most, TimeSpan @while)
{
    readonly Dictionary<string, int> spent = [];
    readonly HashSet<(string Who, string What)> known = [];
    DateTimeOffset since;

    /// <param name="what">Once paid for, the same costs nothing more.</param>
    public void Spend(string who, string? what = null)
    {
        lock (spent)
        {
            if (what != null && HasPaidFor(who, what))
                return;
            Demand(who);
            spent[who] = spent.GetValueOrDefault(who) + 1;
            if (what != null)
                known.Add((who, what));
        }
    }

    public bool HasPaidFor(string who, string what)
    {
        lock (spent)
        {
            ForgiveInTime();
            return known.Contains((who, what));
        }
    }

    /// <summary>What was spent has come to nothing.</summary>
    public void GiveBack(string who)
    {
        lock (spent)
            if (spent.TryGetValue(who, out var times))
                spent[who] = times - 1;
    }

    /// <summary>Refuses whoever has nothing left.</summary>
    public void Demand(string who)
    {
        lock (spent)
        {
            ForgiveInTime();
            if (spent.GetValueOrDefault(who) >= most)
                throw Refusal.TooOften();
        }
    }

    void ForgiveInTime()
    {
        // Also when the clock was ahead and has been set back.
        if ((time.GetUtcNow() - since).Duration() < @while)
            return;
        spent.Clear();
        known.Clear();
        since = time.GetUtcNow();
    }
}
