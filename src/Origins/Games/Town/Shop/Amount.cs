using System.Globalization;

namespace Corvanta.Games.Town.Shop;

/// <summary>Money is counted in halves of a pound or dollar, and so every sum is exact.</summary>
static class Amount
{
    public const int One = 2;

    public static int Read(string text) => (int)(One * decimal.Parse(text, CultureInfo.InvariantCulture));

    /// <summary>"3", or "3.50".</summary>
    public static string Show(int amount) => amount % One == 0 ? $"{amount / One}" : $"{amount / One}.50";
}
