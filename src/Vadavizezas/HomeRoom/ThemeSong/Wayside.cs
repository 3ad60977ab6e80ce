/*
 * Moves two rows of things sideways in a loop, the far one at 0.3 of the pace. The field passed
 * holds the whole way gone so far; each Pass carries it on from there, and Arrange works out the
 * places afresh from it.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>What stands along the way of the song. Whatever has passed by on the left comes again from the right.</summary>
public sealed class Wayside : Component
{
    const float Round = 22;
    const float FarPace = 0.3f;
    const float FarEdge = 846;
    const float CloseEdge = 905;

    readonly List<(StageObject Thing, float X, float Pace)> things = [];
    float passed;

    public Tween Pass(float distance, float seconds) =>
        Tween.Of(this, () => passed, way => Arrange(passed = way), passed + distance, seconds).Eased(Ease.InOutSine);

    protected override void OnCreated()
    {
        PutRow(ThemeSongScenery.FarOff, FarEdge, FarPace);
        PutRow(ThemeSongScenery.CloseBy, CloseEdge, 1);
        Arrange(0);
    }

    void PutRow(IReadOnlyList<Sprite> sprites, float edge, float pace)
    {
        foreach (var (i, sprite) in sprites.Index())
        {
            var foot = edge + 24 * (i % 2);
            var thing = Object.PutSprite(sprite.Name, sprite, Screen.Spot(0, foot), -1).Object;
            // Odd things stand 0.3 of a gap further on: four of them get 0, 7.15, 11 and 18.15.
            things.Add((thing, (i + 0.3f * (i % 2)) * Round / sprites.Count, pace));
        }
    }

    void Arrange(float way)
    {
        // In C# % keeps the sign, so 22 is added before the second %, and X runs from -11 up to
        // 11. A close thing with x 0 starts at -11; after a way of 9 it is at 13 - 11 = 2.
        foreach (var (thing, x, pace) in things)
            thing.LocalPosition = thing.LocalPosition with
            {
                X = ((x - way * pace) % Round + Round) % Round - Round / 2,
            };
    }
}
