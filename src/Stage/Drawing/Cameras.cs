namespace Corvanta.Stage;

/// <summary>The cameras that run, and the house's, which shows the stage while there is no other.</summary>
sealed class Cameras
{
    const float HouseZ = -10;

    readonly List<Camera> running = [];
    readonly List<Camera?> passes = [];
    Camera? house;

    public Camera Main =>
        running.Find(static camera => camera.Object.Tag == Camera.MainTag) ?? Passes()[0] ?? MakeHouseCamera();

    public void Add(Camera camera)
    {
        if (camera != house)
            running.Add(camera);
    }

    public void Remove(Camera camera) => running.Remove(camera);

    /// <summary>Back to front, and never empty: none stands for the usual view.</summary>
    public List<Camera?> Passes()
    {
        passes.Clear();
        foreach (var camera in running)
        {
            var seat = passes.Count;
            while (seat > 0 && passes[seat - 1]!.Order > camera.Order)
                seat--;
            passes.Insert(seat, camera);
        }
        if (passes.Count == 0)
            passes.Add(house.OrNone());
        return passes;
    }

    /// <summary>The foremost pass that shows a layer, or -1.</summary>
    public int PassOf(int layer)
    {
        var pass = Passes().Count - 1;
        while (pass >= 0 && passes[pass]?.Shows(layer) == false)
            pass--;
        return pass;
    }

    /// <summary>The one that shows a layer in front; none for the usual view, and if nobody shows it.</summary>
    public Camera? Of(int layer) => PassOf(layer) is >= 0 and var pass ? passes[pass] : null;

    public Matrix3x2? ViewOf(StageObject member) =>
        PassOf(member.Layer) is >= 0 and var pass
            ? passes[pass]?.WorldToScreen(member.Position.Z) ?? Camera.UsualView
            : null;

    /// <summary>How deep the camera stands that shows a layer, which one must.</summary>
    public float ZOf(int layer) => Passes()[PassOf(layer)]?.Object.Position.Z ?? HouseZ;

    Camera MakeHouseCamera()
    {
        house = new Camera();
        return new StageObject("Main Camera") { Tag = Camera.MainTag, LocalPosition = new Vector3(0, 0, HouseZ) }.Add(
            house
        );
    }
}
