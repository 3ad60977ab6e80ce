using Corvanta.Zadarid;

namespace Corvanta.Attic.Tests;

public sealed class SceneryTests
{
    [Theory]
    [InlineData(2, 50, 20, 4.5f)]
    [InlineData(2, 25, 20, 8)]
    [InlineData(1, 50, 20, 20)]
    public void A_camera_shows_a_scene_as_large_as_it_was_built(float aspect, float wide, float normal, float size)
    {
        using var show = new Rehearsal();
        var camera = new Camera();
        show.Write(
            "Room",
            () =>
                new StageObject("Camera")
                    .Add(camera)
                    .Object.Add(
                        new CameraBehaviour(camera)
                        {
                            currentAspect = aspect,
                            changeFactorWideScreen = wide,
                            changeFactorNormalScreen = normal,
                        }
                    )
        );
        show.Open("Room");
        show.Play(0.1f);
        Assert.Equal(size, camera.Size);
    }
}
