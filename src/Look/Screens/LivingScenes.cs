namespace Corvanta.Look.Screens;

/// <summary>The scenes that move: "./show play NAME" runs them; as pictures they are stopped after some seconds.</summary>
public static class LivingScenes
{
    /// <summary>Name, name of the picture, how to make the scene, and the second at which its picture is taken.</summary>
    public static readonly (string Name, string Picture, Func<Scene> Make, float Second)[] All =
    [
        ("home-room", "screens/home-room", () => new HomeRoom(), 5),
        ("mission-area", "screens/mission-area", () => new MissionArea(), 3),
        ("door-game", "screens/door-game", () => new DoorGame(), 2.5f),
        ("cast", "cast/puppets", () => new CastParade(), 1.4f),
    ];

    /// <summary>One still picture of each scene.</summary>
    [PictureSeries]
    public static IEnumerable<Picture> Stills() =>
        All.Select(s => new Picture(s.Picture, c => s.Make().Picture(c, s.Second)));
}
