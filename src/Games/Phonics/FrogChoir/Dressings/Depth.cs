/*
 * Gives renderers their drawing order, as when the billboard takes Beam; Placed, Crab and Water
 * lie close together, so a new layer there needs a free number.
 */
namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Who is in front of whom.</summary>
static class Depth
{
    public const int Beam = 5;
    public const int Silhouette = 10;
    public const int Placed = 15;
    public const int Crab = 16;
    public const int Water = 18;
    public const int Presenter = 20;
    public const int Shore = 25;
    public const int Waiting = 30;
    public const int Podium = 34;
    public const int Conductor = 35;
    public const int Dark = 100;
    public const int Arriving = 110;
}
