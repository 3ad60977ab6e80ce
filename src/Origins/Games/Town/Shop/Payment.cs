namespace Corvanta.Games.Town.Shop;

/// <summary>What lies on the tray, and what is still to be paid.</summary>
sealed class Payment(int bill, bool givesChange)
{
    static readonly int[] changeIsGivenIn = [10 * Amount.One, 5 * Amount.One, Amount.One, 1];

    public int OnTray { get; private set; }

    /// <summary>Below 0 it was too much.</summary>
    public int Missing => bill - OnTray;

    public bool IsPaid => Missing <= 0;

    /// <summary>The change as it is counted out: in as few notes and coins as there can be.</summary>
    public IEnumerable<int> Change
    {
        get
        {
            var rest = -Missing;
            foreach (var value in changeIsGivenIn)
                for (; rest >= value; rest -= value)
                    yield return value;
        }
    }

    /// <summary>
    /// False if it would be too much. Where the shopkeeper gives change that is welcome, and so it is where the wallet
    /// cannot pay exactly any more. Nobody gets change for a half.
    /// </summary>
    public bool TryAdd(int value, IReadOnlyList<int> wallet)
    {
        if (IsPaid || (value > Missing && (value < Amount.One || (!givesChange && CanPay(Missing, wallet)))))
            return false;
        OnTray += value;
        return true;
    }

    public void TakeBack(int value) => OnTray -= value;

    /// <summary>What to lay down next: the largest that leads to the exact sum, or else the smallest that is enough, or most.</summary>
    public int Next(IReadOnlyList<int> wallet)
    {
        var money = wallet.OrderDescending().ToList();
        var exact = money.FindIndex(value =>
            value <= Missing && CanPay(Missing - value, [.. Without(money, money.IndexOf(value))])
        );
        return exact >= 0 ? money[exact]
            : money.FindLast(value => value > Missing) is > 0 and var enough ? enough
            : money[0];
    }

    static bool CanPay(int sum, IReadOnlyList<int> wallet) =>
        sum == 0
        || (
            sum > 0
            && wallet.Count > 0
            && (CanPay(sum - wallet[0], [.. wallet.Skip(1)]) || CanPay(sum, [.. wallet.Skip(1)]))
        );

    static IEnumerable<int> Without(List<int> money, int place) => money.Where((_, each) => each != place);
}
