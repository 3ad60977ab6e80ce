namespace Corvanta.Stage.Tests;

/// <summary>Things that fall, and a floor whose upper side lies at 0.</summary>
static class Block
{
    public static Body Floor()
    {
        var floor = new StageObject("floor") { Position = new Vector3(0, -0.5f, 0) };
        floor.Add(new BoxCollider(40));
        return floor.Add(new Body(BodyKind.Fixed));
    }

    /// <summary>A free square of one unit.</summary>
    public static Body At(float x, float y, string name = "block") => At(x, y, new BoxCollider(), name);

    public static Body At(float x, float y, Collider shape, string name = "block")
    {
        var block = new StageObject(name) { Position = new Vector3(x, y, 0) };
        block.Add(shape);
        return block.Add(new Body(BodyKind.Free));
    }
}
