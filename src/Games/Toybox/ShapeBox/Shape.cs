namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>In the order in which the box asks for them.</summary>
enum Shape
{
    Square,
    Circle,
    Triangle,
    Diamond,
}
