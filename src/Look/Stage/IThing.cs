using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>Anything that stands on the stage.</summary>
public interface IThing
{
    /// <summary>Moves on by dt seconds.</summary>
    void Update(float dt);

    /// <summary>Draws itself.</summary>
    void Draw(Batch b);

    /// <summary>Is it at this point of the stage?</summary>
    bool Hit(Vector2 p);
}
