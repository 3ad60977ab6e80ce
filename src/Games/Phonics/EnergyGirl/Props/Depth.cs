namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Who is in front of whom, from the back.</summary>
static class Depth
{
    public const int Sky = 0;
    public const int Toys = 1;
    public const int DarkArea = 2;
    public const int Track = 3;
    public const int Fill = 4;
    public const int Marks = 5;
    public const int Ribbon = 6;
    public const int Blast = 7;
    public const int Girl = 8;

    /// <summary>She passes behind them, and never covers what is read.</summary>
    public const int Lanterns = 9;
    public const int Card = 10;
    public const int Word = 11;

    /// <summary>Of a finger for her, also where a lantern covers her.</summary>
    public const int Reach = 12;
}
