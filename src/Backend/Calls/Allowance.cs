namespace Corvanta.Backend.Calls;

/// <summary>How often one and the same may do something before a while has passed. A restart forgives all.</summary>
sealed class Allowance(TimeProvider time, int most, TimeSpan @while)
{
    readonly Dictionary<string, int> spent = [];
    DateTimeOffset since;

    public void Spend(string who)
    {
        lock (spent)
        {
            Demand(who);
            spent[who] = spent.GetValueOrDefault(who) + 1;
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
            // Also when the clock was ahead and has been set back.
            if ((time.GetUtcNow() - since).Duration() >= @while)
            {
                spent.Clear();
                since = time.GetUtcNow();
            }
            if (spent.GetValueOrDefault(who) >= most)
                throw Refusal.TooOften();
        }
    }
}
